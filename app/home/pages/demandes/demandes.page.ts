/*
 * Shows the requests held in the store and reloads them on every visit. Requests that are already
 * there stay visible during a reload or after a failed one, because the status box only appears
 * when the list is empty and not yet loaded. Once an empty list has loaded, the screen shows just
 * its heading. Opening a request's details is reported to tracking.
 */
import { Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { DemandesPageGetFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import { FastTrackingState } from 'app/online-forms/state/fast-tracking.state';
import { FastTrackingComponent } from 'app/online-forms/widgets/fast-tracking/fast-tracking.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Lists all online requests that the customer has sent. */
@Component({
  selector: 'ecl-demandes-page',
  imports: [FastTrackingComponent, SCREEN_IMPORTS, StateBoxComponent],
  template: `
    <ecl-screen width="list" heading="demandes.fast_tracking.title" [isProfile]="true">
      @if (requests().length) {
        <ecl-fast-tracking [fastTrackingList]="requests()" (fastDetailOpen)="tellRequest($event)" />
      } @else if (status() !== 'loaded') {
        <ecl-state-box [status]="status()" />
      }
    </ecl-screen>
  `,
})
export class DemandesPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  protected readonly requests = this.store.selectSignal(FastTrackingState.fastDetails);
  protected readonly status = this.store.selectSignal(FastTrackingState.status);

  /** Ionic keeps this page alive, so newly sent requests are loaded each time the page is shown. */
  ionViewWillEnter(): void {
    this.store.dispatch(new DemandesPageGetFastTracking());
  }

  /**
   * Receives what the list emits when a request is opened, and passes it on as the name of the
   * request.
   */
  protected tellRequest(title: string): void {
    this.tracking.sendTrackEvent('demandes.fast.tracking.open', { nom_de_la_demande: title });
  }
}
