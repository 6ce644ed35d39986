import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { TrackEventClickDirective } from 'app/core/tracking/track-event.directives';
import { NavigationHeaderComponent } from '../../navigation-header/navigation-header.component';
import type { FooterNavItemId } from '../../page-layout/footer.actions';
import { PageLayoutComponent } from '../../page-layout/page-layout.component';
import { isOpenedWithBack } from '../../opened-with-back';
import { WayBackService } from '../../way-back.service';

/** Frame of a screen: the header, the scrolling content with its title, and the footer. */
@Component({
  selector: 'ecl-screen',
  imports: [IonContent, NavigationHeaderComponent, PageLayoutComponent, TrackEventClickDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './screen.component.scss',
  template: `
    <ecl-navigation-header
      [title]="header() | translate"
      [style.text-transform]="hasCapitals() ? 'uppercase' : null"
      [backIconLeft]="hasBack()"
      [backIconTracking]="backTracking()"
      [isProfile]="isProfile()"
      (leftMobileClicked)="goBack()"
    />
    <ion-content>
      <ecl-page-layout [showLegals]="showLegals()" [hiddenNavItemIds]="hiddenNavItemIds()">
        <div [class]="width()">
          @if (hasBack() && hasBackLink()) {
            <button type="button" class="back" [class.uncovered]="width() === 'form'" [trackEventClick]="backTracking()" (click)="goBack()">
              <lx-ionicon name="ios-arrow-back" size="22px" />
              {{ 'activation.path.form.page.backButton' | translate }}
            </button>
          }
          <ng-content select="[beforeHeading]" />
          @if (heading(); as heading) {
            <h1 [class.in-header]="hasBack() && heading === header()">{{ heading | translate }}</h1>
          }
          <ng-content />
        </div>
        <ng-content select="[beforeFooter]" ngProjectAs="[beforeFooter]" />
      </ecl-page-layout>
    </ion-content>
  `,
})
export class ScreenComponent {
  private readonly router = inject(Router);
  private readonly wayBack = inject(WayBackService);

  /** Translation keys of the titles in the header bar and above the content. A title with markup must be part of the content. */
  readonly header = input('');
  readonly heading = input<string>();
  /** Shows the header bar's title in capitals, as funnels do. */
  readonly hasCapitals = input(false);
  /** Shows an arrow in the header that leads back, on small windows. By default, only if the page was opened as a detail of another one. */
  readonly hasBack = input(isOpenedWithBack());
  /**
   * With `hasBack`, also shows a link back above the title on large windows, which have no arrow. Not needed for a form with its own back
   * button.
   */
  readonly hasBackLink = input(true);
  /** Analytics key of the arrow and of the link. */
  readonly backTracking = input('');
  /** URL to which the arrow and the link lead; by default, the previous page. */
  readonly backTo = input<string>();
  /** Whether the page belongs to the profile, whose icon in the header then stays marked. */
  readonly isProfile = input(false);
  /**
   * "form" is narrow, for one form or message; "text" keeps long texts readable; "list" is for cards and sections; "page" leaves the full
   * width to the content.
   */
  readonly width = input<'form' | 'text' | 'list' | 'page'>('page');
  readonly showLegals = input(true);
  /** Links that the footer leaves out. */
  readonly hiddenNavItemIds = input<FooterNavItemId[]>([]);

  protected goBack(): void {
    const address = this.backTo();
    if (address) void this.router.navigateByUrl(address);
    else this.wayBack.goBack();
  }
}
