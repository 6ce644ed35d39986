/*
 * Turns a fixed list of partners into rows that lead to their sites. A row hands `open` not an
 * address but the name of an environment setting, which is looked up on the press, so one list
 * serves environments with different addresses. The device then decides whether the site replaces
 * the app or gets a window of its own. The declaration ends here: the frame is told to offer
 * neither back nor cancel, and the button below leads home through a store action.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { CLAIMS_WINDSCREEN_PARTNERS } from 'app/claims/rules/windscreen-partners';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { WindscreenLineComponent } from 'app/claims/widgets/windscreen-line/windscreen-line.component';
import { HOME_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { RepairAdvantagesComponent } from './repair-advantages.component';

/** Last page after the declaration of a vehicle's broken glass: lists the partners who repair it, with links for an appointment. */
@Component({
  selector: 'ecl-claim-auto-bdg-partners',
  imports: [ClaimFrameComponent, RepairAdvantagesComponent, SCREEN_IMPORTS, SectionComponent, WindscreenLineComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    p {
      margin-bottom: 1.6rem;
    }
    ecl-repair-advantages {
      display: block;
      margin-bottom: 1.6rem;
    }
    lx-primary-button {
      display: block;
      margin-top: 2.4rem;
    }
  `,
  template: `
    <ecl-claim-frame heading="claims.bdg.repair.title" [hasBack]="false" [hasCancel]="false">
      <p>{{ 'claims.bdg.repair.subtitle' | translate }}</p>
      <ecl-repair-advantages />
      <ecl-section>
        <h2>
          <lx-list-item-black-title-2
            icon="./assets/img/icons/g52-site-mouse.svg"
            [iconLeftActive]="true"
            [componentText]="'claims.bdg.appointment.subtitle' | translate"
            [padding]="true"
          />
        </h2>
        <lx-list-item-black-title-2 [componentText]="'claims.bdg.appointment.text' | translate" [padding]="true" />
        @for (partner of partners; track partner.name) {
          <lx-list-item-black-title-2
            [componentText]="partner.name"
            [image]="partner.icon"
            [iconRightActive]="true"
            [ionicIcon]="true"
            icon-1="ios-arrow-forward"
            [padding]="true"
            (checkEvent)="open(partner.url)"
          />
        }
      </ecl-section>
      <ecl-windscreen-line heading="claims.bdg.assistance.subtitle" icon="./assets/img/icons/g12-phone.svg" />
      <lx-primary-button eclAction="claims.auto.close.button" tracking="claim.declaration.auto.repair.close" (buttonClicked)="close()" />
    </ecl-claim-frame>
  `,
})
export class ClaimAutoBdgPartnersPage {
  private readonly device = inject(DeviceService);
  private readonly environment = inject(EnvironmentService).environment;
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /**
   * The template tracks the rows by `name`, so two partners must not share one.
   */
  protected readonly partners = CLAIMS_WINDSCREEN_PARTNERS;

  /**
   * The parameter's type comes from the list itself, so callers can pass only a `url` value that
   * the list declares. In the new window, `noopener` keeps the opened site from reaching this page
   * through `window.opener`.
   */
  protected open(setting: (typeof CLAIMS_WINDSCREEN_PARTNERS)[number]['url']): void {
    const address = this.environment[setting];
    // Web views on iOS don't open new windows.
    if (this.device.isIos()) this.window.location.assign(address);
    else this.window.open(address, '_blank', 'noopener');
  }

  /**
   * Navigates from the root, so the result doesn't depend on the route from which the page was
   * opened.
   */
  protected close(): void {
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }
}
