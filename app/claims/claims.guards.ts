import { inject } from '@angular/core';
import { CanActivateFn, GuardResult, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { Observable, catchError, defaultIfEmpty, map, of } from 'rxjs';
import { ClaimContractsGetContractsDetails } from 'app/contracts/state/contract.actions';
import { contractDetail } from 'app/contracts/state/contract.selectors';
import { CLAIMS_ROUTE, CONTACT_ROUTE, HOME_ROUTE } from 'app/core/app-constants';
import { CLAIM_EVENT_PATH, CLAIM_GOODS_DECLARATION_PATH, CLAIM_INSURED_INFO_PATH } from 'app/core/area-constants';
import { HideLoader } from 'app/core/feedback/loader.actions';
import { showingLoader } from 'app/core/state/with-loader';
import { ABOUT_GOODS } from 'app/home/rules/about-goods';
import { requestEndGuard } from 'app/shell/request-routes';
import { claimSubjects, claimFamilyOf } from './rules/claim-contracts';
import { CLAIMS_FAMILY_AUTO } from './rules/claim-families';
import { CLAIMS_CONTACT_COMPANY_CODE, CLAIMS_CONTACT_CONTRACT_PREFIX } from './rules/claims-helper';
import { GetClaimContactInformations } from './state/claims.actions';
import { ClaimsState } from './state/claims.state';

const DETAILS_PATIENCE_MS = 10_000;

const home = () => inject(Router).createUrlTree(['/', HOME_ROUTE]);

/**
 * Opens the steps of a declaration until the claim is declared. There is only one declaration at a time, so a URL that names another
 * contract or event is redirected.
 */
export const ClaimDeclarationGuard: CanActivateFn = ({ queryParams }): GuardResult => {
  const store = inject(Store);
  const router = inject(Router);
  store.dispatch(new HideLoader());
  const declaration = store.selectSnapshot(ClaimsState.currentDeclaration);
  if (!declaration || store.selectSnapshot(ClaimsState.isDeclared)) return home();
  const { famille, contrat, evenement } = queryParams;
  if (contrat && contrat !== declaration.product?.numero) return router.createUrlTree(['/', CLAIMS_ROUTE]);
  if (!evenement || evenement === declaration.event) return true;
  return router.createUrlTree(['/', CLAIMS_ROUTE, ...CLAIM_EVENT_PATH.split('/')], { queryParams: { famille, contrat } });
};

/** Redirects to the page with the customer's data as long as they are missing or incomplete, whichever way the next page is opened. */
export const ClaimCustomerGuard: CanActivateFn = ({ queryParams: { famille, contrat } }): GuardResult => {
  const { customer } = inject(Store).selectSnapshot(ClaimsState.currentDeclaration) ?? {};
  const page = ['/', CLAIMS_ROUTE, ...CLAIM_INSURED_INFO_PATH.split('/')];
  return (!!customer && !customer.isIncomplete) || inject(Router).createUrlTree(page, { queryParams: { famille, contrat } });
};

/**
 * Redirects to the choice of the vehicle if the contract covers several and none is chosen yet. Checked before the page with the customer's
 * data, and again before the events, as the contract's details may load late. Without the details, the claim is declared for the whole
 * contract.
 */
export const ClaimVehicleGuard: CanActivateFn = (): GuardResult | Observable<GuardResult> => {
  const store = inject(Store);
  const { product, vehicle } = store.selectSnapshot(ClaimsState.currentDeclaration) ?? {};
  if (!product || vehicle || claimFamilyOf(product) !== CLAIMS_FAMILY_AUTO) return true;
  const queryParams = { famille: CLAIMS_FAMILY_AUTO, contrat: product.numero };
  const choice = inject(Router).createUrlTree(['/', CLAIMS_ROUTE, ...CLAIM_GOODS_DECLARATION_PATH.split('/')], { queryParams });
  const isAsked = () => claimSubjects(product, store.selectSnapshot(contractDetail(product.numero))).length > 1;
  const details$ = store.dispatch(new ClaimContractsGetContractsDetails({ contract: product }));
  return showingLoader()(details$, { timeoutMs: DETAILS_PATIENCE_MS }).pipe(
    map(() => (isAsked() ? choice : true)),
    catchError(() => of(true)),
    defaultIfEmpty(true),
  );
};

/** Opens the confirmation only for a claim that has just been declared, also after a reload. */
export const ClaimConfirmationGuard = requestEndGuard(
  (store) => store.selectSnapshot(ClaimsState.isDeclared),
  () => ['/', CLAIMS_ROUTE],
);

/**
 * Opens the claims contact page if the contract's claims office has a phone number or e-mail address. If it has neither, or if the request
 * fails, redirects to the general contact page.
 */
export const ClaimContactGuard: CanActivateFn = (): GuardResult | Observable<GuardResult> => {
  const store = inject(Store);
  const contactPage = inject(Router).createUrlTree(['/', CONTACT_ROUTE], { queryParams: ABOUT_GOODS });
  const product = store.selectSnapshot(ClaimsState.currentDeclaration)?.product;
  if (!product) return home();
  const number = CLAIMS_CONTACT_CONTRACT_PREFIX + product.numero;
  return store.dispatch(new GetClaimContactInformations(CLAIMS_CONTACT_COMPANY_CODE, number)).pipe(
    map(() => {
      const { Telsite, Mailsite } = store.selectSnapshot(ClaimsState.getClaimContact) ?? {};
      return !!(Telsite || Mailsite) || contactPage;
    }),
    catchError(() => of(contactPage)),
    defaultIfEmpty(contactPage),
  );
};
