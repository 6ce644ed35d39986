/*
 * Lays out a service's page around content that the parent projects. The inputs fill the coloured
 * area at the top, and each of them is optional: its element is left out when the value is missing
 * or empty. Content marked `heroLogo` or `heroStatus` goes into that area too, while the rest
 * lands in the body below. Scrolling drives the header: the content reports its position to
 * `header`, whose colour is bound to the navigation header.
 */
import { UpperCasePipe } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { OutsideService } from 'app/core/platform/outside.service';
import { ActionDirective } from 'app/design-system/action.directive';
import { clearHeader } from 'app/shell/navigation-header/clear-header';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';
import { PageLayoutComponent } from 'app/shell/page-layout/page-layout.component';
import { WayBackService } from 'app/shell/way-back.service';

/** A button that leads to the service, outside the app. */
export interface ServiceAccess {
  /** Translation key. */
  text: string;
  /**
   * Given to `OutsideService` as it is, so it has to be complete and not a translation key.
   */
  address: string;
  /**
   * Analytics key of the button.
   */
  tracking: string;
}

/**
 * Frame of a service's page, with the name and the access button on a coloured background. The header is transparent until the page
 * scrolls.
 */
@Component({
  selector: 'ecl-service-frame',
  imports: [ActionDirective, IonContent, NavigationHeaderComponent, PageLayoutComponent, TranslatePipe, UpperCasePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './service-frame.component.scss',
  template: `
    <ecl-navigation-header [backIconLeft]="true" [backgroundColor]="header.color()" />
    <ion-content [scrollEvents]="true" (ionScroll)="header.handleScroll($event.detail.scrollTop)">
      <ecl-page-layout>
        <div class="hero">
          <div class="width">
            <div class="texts">
              <button type="button" class="back" (click)="wayBack.goBack()">
                <lx-ionicon name="ios-arrow-back" size="22px" />
                {{ 'activation.path.form.page.backButton' | translate }}
              </button>
              <ng-content select="[heroLogo]" />
              @if (heading(); as heading) {
                <h1>{{ heading | translate | uppercase }}</h1>
              }
              @if (subtitle(); as subtitle) {
                <p>{{ subtitle | translate }}</p>
              }
              <ng-content select="[heroStatus]" />
              @if (access(); as access) {
                <lx-primary-button
                  [eclAction]="access.text"
                  [onBrand]="true"
                  [tracking]="access.tracking"
                  (buttonClicked)="outside.open(access.address)"
                />
              }
            </div>
            @if (picture(); as picture) {
              <img class="picture" [src]="'assets/img/icons/' + picture + '.svg'" alt="" />
            }
          </div>
        </div>
        <div class="width body">
          <ng-content />
        </div>
      </ecl-page-layout>
    </ion-content>
  `,
})
export class ServiceFrameComponent {
  /**
   * Used by the back button within the coloured area. The navigation header has a back icon of its
   * own.
   */
  protected readonly wayBack = inject(WayBackService);
  protected readonly outside = inject(OutsideService);

  /** Translation keys of the heading and the subtitle. */
  readonly heading = input<string>();
  /**
   * Translated here, so callers pass a key and not the text. The heading is also put in upper case
   * after its translation.
   */
  readonly subtitle = input<string>();
  /** Name of an icon. */
  readonly picture = input<string>();
  /**
   * The button appears only when this is set, and takes its text, its event and its target from
   * the same object.
   */
  readonly access = input<ServiceAccess>();

  /**
   * Ionic emits `ionScroll` only while `scrollEvents` is true, so without that binding in the
   * template, `handleScroll` would never run and the colour would stay as it is at the top.
   */
  protected readonly header = clearHeader();
}
