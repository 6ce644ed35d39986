/*
 * Lists the services open to the customer as two grids of cards that share one template: the
 * included ones, and the reduced offers of partners when there are any. The cards are not loaded
 * here. They come from selectors of `ServicesState` that derive them from the customer's data, so
 * the load status and the retry concern that data. A tap on a card is passed on as an action, and
 * the state decides what to open.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Store } from '@ngxs/store';
import { RemoteConfigService } from 'app/core/remote-config/remote-config.service';
import { start } from 'app/core/state/start';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { contractsStatus } from 'app/customer/state/customer-info.selectors';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import type { ServiceCard } from '../../rules/service-catalogue';
import { NavigateToService } from '../../state/services.actions';
import { ServicesState } from '../../state/services.state';

/** Page with the services that the contracts include and those that partners offer at a reduced price. */
@Component({
  selector: 'ecl-services-page',
  imports: [NgTemplateOutlet, SCREEN_IMPORTS, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './services.page.scss',
  template: `
    <ecl-screen heading="services.title" width="list">
      <ecl-state-box retryText="app.error.retry" [status]="status()" (retry)="loadAgain()">
        <h2>{{ 'services.subtitle.included' | translate }}</h2>
        <ng-container [ngTemplateOutlet]="grid" [ngTemplateOutletContext]="{ $implicit: included() }" />
        @if (negotiated().length) {
          <h2>{{ 'services.subtitle.negotiated' | translate }}</h2>
          <div class="explanation" [innerHTML]="'services.negotiated.explaination' | translate | safeHtml"></div>
          <ng-container [ngTemplateOutlet]="grid" [ngTemplateOutletContext]="{ $implicit: negotiated() }" />
        }
      </ecl-state-box>
    </ecl-screen>

    <ng-template #grid let-cards>
      <ul>
        @for (card of $any(cards); track card.id) {
          <li>
            <lx-offer-card-with-action
              trackEventClick="services.service"
              [trackParams]="{ service_name: card.trackLabel | translate }"
              [componentText]="card.title | translate"
              [subtitle]="card.text | translate"
              [image]="card.icon"
              [badgeTitle]="card.status && (card.status.label | translate)"
              [colorBadge]="card.status?.color"
              [cardActive]="true"
              [isRightIconPresent]="true"
              [areWidthAndHeightAuto]="true"
              [isEllipsisPresent]="false"
              [isBoxShadowOnHoverPresent]="true"
              [padding]="true"
              (cardEvent)="open(card)"
              (linkEvent)="open(card)"
            />
          </li>
        }
      </ul>
    </ng-template>
  `,
})
export class ServicesPage {
  private readonly store = inject(Store);
  /**
   * `requireSync` makes `toSignal` throw unless the observable emits at the moment of
   * subscription. In return the signal is never undefined, so `negotiated` can read a value from
   * it at once.
   */
  private readonly remoteValues = toSignal(inject(RemoteConfigService).remoteConfigValues, { requireSync: true });
  /**
   * The offers before the remote setting is applied. The template uses `negotiated`, which filters
   * them.
   */
  private readonly partners = this.store.selectSignal(ServicesState.seniorsServices);

  /** The list needs the customer's contracts: without them, it would look as if hardly any service was included. */
  protected readonly status = this.store.selectSignal(contractsStatus);
  protected readonly included = this.store.selectSignal(ServicesState.includedServices);
  /**
   * The remote setting can hide one card and lets every other ID pass. With it off, `home_help`
   * and `verisure` become `home_help` alone. If `verisure` was the sole offer, the list is empty
   * and the template drops the heading and the explanation too.
   */
  protected readonly negotiated = computed(() => this.partners().filter(({ id }) => id !== 'verisure' || this.remoteValues().verisure));

  /**
   * Renames the card's fields to those of the action. `trackLabel` goes along as a translation
   * key, and `ServicesState` translates it before logging.
   */
  protected open({ id: idService, trackLabel: serviceTrackingId }: ServiceCard): void {
    start(this.store, new NavigateToService({ idService, serviceTrackingId }));
  }

  protected loadAgain(): void {
    // Asks for the customer data again and not for a list of services: both grids are recomputed
    // once the store holds new data.
    start(this.store, new AuthenticationGuardGetGlobalCustomerView());
  }
}
