import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { ContractsListOpenAnnuity, FastFormConfirmationOpenContract } from 'app/contracts/state/contract.actions';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { ReturnFromRequest } from 'app/shell/way-back.actions';
import { FormConfirmationPageClearFastState, FormConfirmationPageGoToHomePage } from '../../state/fast.actions';
import * as FastSelectors from '../../state/fast.selectors';

/** Confirms that the request was sent. The page keeps the request's data itself, as the state is cleared. */
@Component({
  selector: 'ecl-form-confirmation-page',
  imports: [ResultBlockComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    lx-primary-button {
      width: 100%;
      margin-top: 1.6rem;
    }
  `,
  template: `
    <ecl-screen width="form" [heading]="sent()?.title ?? 'fast.form.confirmation.title'">
      <ecl-result-block
        class="sheet"
        picture="green-rocket.svg"
        pictureText="fast.form.confirmation.image.alt"
        [texts]="['fast.form.confirmation.text']"
      >
        <lx-primary-button eclAction="fast.form.confirmation.goToHome" tracking="fast.form.returnToHome" (buttonClicked)="goHome()" />
        @if (wayToContract(); as way) {
          <lx-primary-button
            secondary
            eclAction="fast.form.confirmation.goToContract"
            tracking="fast.form.returnToContract"
            (buttonClicked)="store.dispatch(way)"
          />
        }
      </ecl-result-block>
    </ecl-screen>
  `,
})
export class FormConfirmationPage {
  protected readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  protected readonly sent = signal<FastSelectors.FastCurrentForm | undefined>(undefined);
  private readonly contract = computed(() => this.store.selectSnapshot(ContractSelectors.contractByNumber(this.sent()?.contractId ?? '')));

  /**
   * For a form about an annuity, `contractId` is the number of the annuitant, who may have several annuities. The button opens the one that
   * the customer saw last.
   */
  protected readonly wayToContract = computed(() => {
    const contract = this.contract();
    if (contract) return new ReturnFromRequest(contract.numero, new FastFormConfirmationOpenContract(contract));
    const seenLast = this.store.selectSnapshot(ContractSelectors.getAnnuityNumber);
    const annuity = this.sent()?.contractId && this.store.selectSnapshot(ContractSelectors.annuityByNumber(seenLast));
    return annuity ? new ReturnFromRequest(annuity.idRente, new ContractsListOpenAnnuity(annuity)) : undefined;
  });

  /**
   * Shows the request that was just sent, in place of an earlier one. If the customer comes back while a new request isn't sent yet, the
   * page doesn't change.
   */
  ionViewWillEnter(): void {
    const form = this.store.selectSnapshot(FastSelectors.currentForm);
    if (!form?.isSent) return;
    this.sent.set(form);
    this.store.dispatch(new FormConfirmationPageClearFastState());
    const { csd = '', codeCie = '', systemeOrigine = '' } = this.contract() ?? {};
    this.tracking.sendTrackRouteForData({
      page_name: form.title,
      page_cat1: 'demande_en_ligne',
      page_cat2: form.formContext.branchId,
      page_cat3: 'confirmation',
      form_type: 'fast',
      form_name: form.title,
      form_step: 4,
      csd,
      code_cie: codeCie,
      code_sys_origine: systemeOrigine,
    });
  }

  protected goHome(): void {
    this.store.dispatch(new FormConfirmationPageGoToHomePage());
  }
}
