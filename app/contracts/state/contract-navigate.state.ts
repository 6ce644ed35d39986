/*
 * Handles the actions that lead from a contract or annuity to another page or to a modal. The
 * handlers read what they need from the action or the store, then dispatch further actions or open
 * a modal through `ModalService`; the state itself holds no data. Some handlers dispatch an action
 * that is also handled here, such as the one for the claims statement, which ends in the table at
 * the bottom or in `openContactModal`. That table covers the motor pages whose route follows from
 * the contract number alone.
 */
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store } from '@ngxs/store';
import { ANNUITY_ROUTE, APPROVED_GARAGE_SEARCH_ROUTE, INFORMATION_STATEMENT_REQUEST_ROUTE } from 'app/core/area-constants';
import { ModalService } from 'app/core/modals/modal.service';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { start } from 'app/core/state/start';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoStateGetBankDetails } from 'app/customer/state/customer-profile.actions';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { NavigateToIbanUpdatePage } from 'app/settings/state/iban.actions';
import { isActiveContract } from '../rules/contract-helper';
import { familyPageOf } from '../rules/contract-page';
import { contractPath } from '../rules/contract-path';
import { IbanEligibility } from '../rules/enumerations';
import { ProductFamily } from '../rules/product-family';
import * as Actions from './contract.actions';
import { contractByNumber } from './contract.selectors';
import { openEligibilityWithoutMobileForIbanUpdateModal, openNoEligibilityForIbanUpdateModal } from './iban-eligibility';

/**
 * The state has no model, so handlers use the context for dispatching and not for reading or
 * writing.
 */
type Context = StateContext<unknown>;

/** Opens pages and modals from a contract. */
@State({ name: 'contractNavigate' })
@Injectable()
export class ContractNavigateState {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);

  /**
   * Opens a home contract once its details are loaded, and any other contract at once. Also loads the bank accounts, which some ended
   * contracts don't show: if they came after the page, they would push down what the customer is about to tap.
   */
  @Action([Actions.ContractsListOpenContract, Actions.FastFormConfirmationOpenContract])
  openContract(context: Context, { payload: contract }: Actions.ContractsListOpenContract): void {
    const { numero } = contract;
    const page = familyPageOf(contract);
    // A motor contract counts here as well, but unlike a home contract it also gets its own
    // `Navigate` below, so its page doesn't wait for the details.
    const hasDetails = page === ProductFamily.HABITATION || page === ProductFamily.AUTO_MOTO;
    // An active motor contract gets summary, details, bank accounts and navigation. A home
    // contract gets no `Navigate` here, because the redirection is left to the details action.
    // Without a family page, the summary is loaded and the path holds the number alone. As the
    // handler returns nothing, NGXS doesn't keep the opening action pending for any of this.
    start(
      context,
      ...(hasDetails || !page ? [new Actions.ContractPageGetContractSummary(numero)] : []),
      ...(hasDetails ? [new Actions.ContractPageGetContractsDetailsAndRedirection({ contract })] : []),
      ...(isActiveContract(contract) ? [new CustomerInfoStateGetBankDetails()] : []),
      ...(page === ProductFamily.HABITATION ? [] : [new Navigate(['/', ...contractPath(...(page ? [page] : []), numero)])]),
    );
  }

  @Action(Actions.ContractsListOpenAnnuity)
  openAnnuity(context: Context, { payload: { idRente } }: Actions.ContractsListOpenAnnuity) {
    start(context, new CustomerInfoStateGetBankDetails());
    // Returned so that the action completes with the navigation; the bank accounts started above
    // aren't part of what it waits for.
    return context.dispatch(new Navigate(['/', ...contractPath(ANNUITY_ROUTE, idRente)]));
  }

  /**
   * Opens the page on which customers request a vehicle's claims statement. If the intermediary has no e-mail address, to which the request
   * is sent, opens a modal that leads to the contact page.
   */
  @Action(Actions.AutoDetailsSectionRedirectToInformationReportPage)
  redirectToInformationReportPage({ dispatch }: Context, { payload }: Actions.AutoDetailsSectionRedirectToInformationReportPage) {
    // With no intermediary, `first` is undefined and the optional chaining below leads to the
    // modal. An empty address counts as none, and the office's address is enough on its own.
    const [first] = this.store.selectSnapshot(CustomerInfoSelectors.intermediaries);
    return dispatch(
      first?.email || first?.bureau?.email
        ? new Actions.NavigateContractAutoReportAutoRequestPage(payload.contractNumber)
        : new Actions.AutoDetailsSectionOpenContactModal({ trackId: 'contracts.auto.information.report.unavailability' }),
    );
  }

  @Action(Actions.AutoDetailsSectionOpenContactModal)
  async openContactModal({ dispatch }: Context, { payload: { trackId } }: Actions.AutoDetailsSectionOpenContactModal) {
    const { role } = await this.modals.openText({
      title: 'contract.modal.unavailable.operation.title',
      paragraphs: ['contract.modal.unavailable.operation.content'],
      buttons: [{ text: 'contract.modal.unavailable.operation.button', tracking: trackId }],
    });
    // Closing the modal leaves the customer on the page; any other role goes on to the contact
    // page.
    if (role !== 'close') dispatch(new NavigateContactPage(true));
  }

  @Action(Actions.BankDetailIbanUpdateAction)
  async bankDetailsIbanUpdateAction({ dispatch }: Context, { payload }: Actions.BankDetailIbanUpdateAction): Promise<void> {
    // Both members are optional. A missing `eligibility` matches neither check and ends in the
    // modal for customers who aren't eligible.
    const { eligibility, fastToOpen } = payload;
    if (eligibility === IbanEligibility.ELIGIBLE_MODIF_IBAN_AVEC_TEL) {
      // Without `fastToOpen`, the update page is opened with undefined instead of a contract.
      const contract = fastToOpen && this.store.selectSnapshot(contractByNumber(fastToOpen.idProduct));
      dispatch(new NavigateToIbanUpdatePage(contract));
    } else if (eligibility === IbanEligibility.ELIGIBLE_MODIF_IBAN_SANS_TEL) {
      await openEligibilityWithoutMobileForIbanUpdateModal(this.modals, dispatch);
    } else await openNoEligibilityForIbanUpdateModal(this.modals, dispatch, fastToOpen);
  }

  @Action(Actions.ContractPageOpenThirdOwnerModal)
  async openThirdOwnerModal() {
    await this.modals.openText(aboutAnnuity('third-owner', 2));
  }

  @Action(Actions.ContractPageOpenReevaluatedAmountModalInfo)
  async openReevaluatedAmountModalInfo() {
    await this.modals.openText(aboutAnnuity('reevaluated-amount', 3));
  }
}

/**
 * Builds the translation keys of a modal, with paragraphs numbered from 1: 'third-owner' and 2
 * give "contract.annuity.third-owner.modal.info1" and "….info2". The count must match the texts
 * that exist for the subject.
 */
function aboutAnnuity(subject: string, paragraphs: number) {
  const texts = `contract.annuity.${subject}.modal`;
  return { title: `${texts}.title`, paragraphs: Array.from({ length: paragraphs }, (_, at) => `${texts}.info${at + 1}`) };
}

/**
 * Takes the page first and returns a function of the action, so the contract number is read when
 * the action arrives and not when the table is built.
 */
const motorPage = (page: string) => (action: { contractNumber: string }) => ({
  path: contractPath(ProductFamily.AUTO_MOTO, action.contractNumber, page),
  extras: { state: { allowBack: true } },
});

navigationTable(ContractNavigateState, [
  opens(Actions.NavigateContractAutoPartnerGaragePage, motorPage(APPROVED_GARAGE_SEARCH_ROUTE)),
  opens(Actions.NavigateContractAutoReportAutoRequestPage, motorPage(INFORMATION_STATEMENT_REQUEST_ROUTE)),
]);
