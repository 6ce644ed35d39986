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

/** The frame of a screen: header, scrolling body with its title, footer. */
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

  /** Translation keys: in the header bar, and above the content. One with markup stands in the content. */
  readonly header = input('');
  readonly heading = input<string>();
  /** The header bar has its title in capitals, as those of funnels. */
  readonly hasCapitals = input(false);
  /** An arrow in the header leads back; by itself where the page was opened as a detail of another one. */
  readonly hasBack = input(isOpenedWithBack());
  /** Large windows have no arrow: a link above the title takes its place, but for a form with a button of its own. */
  readonly hasBackLink = input(true);
  /** Analytics key of both. */
  readonly backTracking = input('');
  /** Address to which it leads; otherwise to the page before. */
  readonly backTo = input<string>();
  /** The page belongs to the profile, whose icon in the header stays marked. */
  readonly isProfile = input(false);
  /** "form" keeps one form or message narrow, "text" lets long texts be read, "list" is for cards and sections; "page" leaves all the room to the content. */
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
