import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { NavigationHeaderComponent } from '../../navigation-header/navigation-header.component';
import { PageLayoutComponent } from '../../page-layout/page-layout.component';
import { SharedModule } from '../../shared.module';
import { LegalAppContentComponent } from './legal-app-content.component';
import { LegalWebContentComponent } from './legal-web-content.component';

/** The legal notices: one text for the phone app, one for the web site. */
@Component({
  selector: 'ecl-legal-page',
  imports: [IonContent, LegalAppContentComponent, LegalWebContentComponent, NavigationHeaderComponent, PageLayoutComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './legal.page.scss',
  template: `
    <ecl-navigation-header [backIconLeft]="true" />
    <ion-content>
      <ecl-page-layout>
        <div class="body">
          <lx-responsive [breakpoints]="['L', 'XL']">
            <lx-link-with-icon
              icon="ios-arrow-back"
              [iconsize]="true"
              [componentText]="'activation.path.form.page.backButton' | translate"
              (click)="back()"
            />
          </lx-responsive>
          <h1>{{ 'app.side.menu.legal.link' | translate }}</h1>
          <lx-divider [hrShow]="true" [fullWidth]="true" />
          @if (isApp) {
            <ecl-legal-app-content />
          } @else {
            <ecl-legal-web-content />
          }
          <lx-divider [hrShow]="true" [fullWidth]="true" />
        </div>
      </ecl-page-layout>
    </ion-content>
  `,
})
export class LegalPageComponent {
  private readonly window = inject(WindowService).window;

  protected readonly isApp = inject(DeviceService).isApp();

  protected back(): void {
    this.window.history.back();
  }
}
