/*
 * Shows the answers of the current form before they are sent, and passes the customer's choice on
 * to the NGXS store. The summary comes from a selector as a signal, while editing, sending and
 * cancelling each dispatch one action. What happens next is up to the handlers of these actions,
 * so the page keeps no form data of its own.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { FunnelHeaderComponent } from 'app/shell/frames/funnel-frame/funnel-header.component';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';
import { PageLayoutComponent } from 'app/shell/page-layout/page-layout.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { FormRecapitulatifCancel, FormRecapitulatifEditForm, FormRecapitulatifSendForm } from '../../state/fast.actions';
import * as FastSelectors from '../../state/fast.selectors';

const PAGE = 'resilier_contrat_step_2';

/** Page with a summary of the answers before the request is sent. */
@Component({
  selector: 'ecl-form-recapitulatif-page',
  imports: [FunnelHeaderComponent, IonContent, NavigationHeaderComponent, PageLayoutComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './form-recapitulatif.page.scss',
  templateUrl: './form-recapitulatif.page.html',
})
export class FormRecapitulatifPage {
  /**
   * Stays above `rubrics`, whose initializer reads it: class fields are set in the order of their
   * declaration.
   */
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  /**
   * With `requireSync`, `toSignal` throws unless the observable emits as soon as it is subscribed
   * to. In return, the signal has a value from the first rendering on.
   */
  protected readonly isLarge = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });
  protected readonly rubrics = this.store.selectSignal(FastSelectors.getCurrentFormRubriques);

  /**
   * Ionic also calls this when the page comes back from its cache, where a constructor wouldn't
   * run again.
   */
  ionViewWillEnter(): void {
    this.tracking.sendTrackRouteForData({ product_name: PAGE, page_name: PAGE, page_cat1: PAGE, form_type: 'fast', form_step: 3 });
  }

  protected edit(): void {
    this.store.dispatch(new FormRecapitulatifEditForm());
  }

  protected send(): void {
    this.store.dispatch(new FormRecapitulatifSendForm());
  }

  protected cancel(): void {
    this.store.dispatch(new FormRecapitulatifCancel());
  }
}
