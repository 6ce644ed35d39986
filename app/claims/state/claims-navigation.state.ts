/*
 * Turns the claims navigation actions into router navigations. Most pages need just a row in the
 * table at the end, which pairs an action with a path, a query and extras. The page that begins a
 * declaration has a handler of its own, because it must also store the new declaration. Small
 * helpers build the queries, so that pages of the same kind share their parameter names.
 */
import { Injectable } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext } from '@ngxs/store';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { ABOUT_GOODS } from 'app/home/rules/about-goods';
import * as Actions from './claims-navigation.actions';
import { UpdateClaimDeclaration } from './claims.actions';

/** Opens the pages of the claims area. */
@State({ name: 'claimsNavigate' })
@Injectable()
export class ClaimsNavigateState {
  /** Begins a declaration for the contract before the page opens, as the page needs one. */
  @Action(Actions.NavigateToClaimsCustomerInfosPage)
  navigateToClaimsCustomerInfosPageNavigate(
    { dispatch }: StateContext<unknown>,
    { familyType, contract, vehicle }: Actions.NavigateToClaimsCustomerInfosPage,
  ) {
    const { path, query } = declarationPage(AreaConstants.CLAIM_INSURED_INFO_PATH, { famille: familyType, contrat: contract.numero });
    // NGXS starts the actions of an array in order, so the update must stay first. The update also
    // makes a claim exchange that is still waiting give up, so a late answer for the previous
    // declaration cannot reach the new one. Returning the result keeps this action open until both
    // have finished.
    return dispatch([
      new UpdateClaimDeclaration({ declaration: { product: contract, vehicle, family: familyType, documents: [] } }),
      new Navigate(['/', ...path], query),
    ]);
  }
}

/** The router leaves query parameters without a value out of the URL. */
const declarationPage = (page: string, query: Record<string, string | undefined>) => ({
  path: [AppConstants.CLAIMS_ROUTE, ...page.split('/')],
  query,
});

/**
 * The page is fixed when the table is built, the action arrives at dispatch. The parameter names
 * one action, but the others based on OfEvent fit too, having the same fields. Family 'auto' and
 * contract '12' without an event give `famille=auto&contrat=12`.
 */
const ofEvent =
  (page: string) =>
  ({ familyType, eventCode, contractNumber }: Actions.NavigateToClaimsSurveyFormPage) =>
    declarationPage(page, { famille: familyType, evenement: eventCode, contrat: contractNumber });

const ofContract =
  (page: string) =>
  ({ familyType, contractNumber }: Actions.NavigateToClaimsContractsPage) =>
    declarationPage(page, { famille: familyType, contrat: contractNumber });

/**
 * Serves both exit pages, whose actions have the same single field.
 */
const exit =
  (page: string) =>
  ({ errorType }: Actions.NavigateToClaimExitDeclarationPage) =>
    declarationPage(page, { errorType });

// Runs while the module loads and calls the helpers above at once, so it must stay below these
// constants. A row holds either a fixed target or a function that builds it from the action. A new
// action without a handler needs a row here, otherwise dispatching it opens nothing.
navigationTable(ClaimsNavigateState, [
  opens(Actions.NavigateToClaimsPage, { path: [AppConstants.CLAIMS_ROUTE] }),
  opens(Actions.NavigateToClaimsDetailPage, ({ claimId }) => ({
    path: [AppConstants.CLAIMS_ROUTE, AreaConstants.CLAIM_DETAIL_ROUTE, claimId],
  })),
  opens(Actions.NavigateToClaimSummaryPage, ({ claimId }) => ({ path: [AppConstants.CLAIMS_ROUTE, claimId] })),
  opens(Actions.NavigateToClaimsJuridicProtectionDetailPage, ({ claimId }) => ({
    path: [AppConstants.CLAIMS_ROUTE, AreaConstants.CLAIM_DETAIL_ROUTE, AreaConstants.LEGAL_PROTECTION_ROUTE, claimId],
  })),
  opens(Actions.NavigateToClaimsContractsPage, ofContract(AreaConstants.CLAIM_GOODS_DECLARATION_PATH)),
  opens(Actions.NavigateToClaimsEventsPage, ofContract(AreaConstants.CLAIM_EVENT_PATH)),
  opens(Actions.NavigateToClaimsDurationAndNeededDocsPage, ofEvent(AreaConstants.CLAIM_DURATION_DOCUMENTS_PATH)),
  // Such a claim has no questions, so going back must not open their page.
  opens(Actions.NavigateToClaimsAutoGreenCardPage, (action) => ({
    ...ofEvent(AreaConstants.CLAIM_GREEN_CARD_PATH)(action),
    extras: { replaceUrl: true },
  })),
  opens(Actions.NavigateToClaimsBdgAutoPartnersPage, ofEvent(AreaConstants.CLAIM_GLASS_PARTNERS_PATH)),
  opens(Actions.NavigateToClaimsConfirmationPage, ofEvent(AreaConstants.CLAIM_CONFIRMATION_PATH)),
  opens(Actions.NavigateToClaimsSurveyFormPage, ofEvent(AreaConstants.CLAIM_QUESTIONNAIRE_PATH)),
  opens(Actions.NavigateToClaimExitDeclarationPage, exit(AreaConstants.CLAIM_EXIT_ROUTE)),
  opens(Actions.NavigateToClaimGenericExitDeclarationPage, exit(AreaConstants.CLAIM_GENERIC_EXIT_ROUTE)),
  opens(Actions.NavigateFromClaimToContactPage, {
    path: [AppConstants.CONTACT_ROUTE],
    query: ABOUT_GOODS,
    extras: { state: { allowBack: true } },
  }),
]);
