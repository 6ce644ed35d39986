import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular';
import { NavigationHeaderComponent } from '../navigation-header/navigation-header.component';
import { PageLayoutComponent } from '../page-layout/page-layout.component';
import { SharedModule } from '../shared.module';

/** The frame and title of an area whose pages are still to come. */
@Component({
  selector: 'ecl-area-page',
  imports: [IonContent, NavigationHeaderComponent, PageLayoutComponent, SharedModule],
  styleUrl: './area-page.component.scss',
  template: `
    <ecl-navigation-header />
    <ion-content>
      <ecl-page-layout>
        <div class="body">
          <h1>{{ title | translate }}</h1>
        </div>
      </ecl-page-layout>
    </ion-content>
  `,
})
export class AreaPageComponent {
  protected readonly title = inject(ActivatedRoute).snapshot.title!;
}
