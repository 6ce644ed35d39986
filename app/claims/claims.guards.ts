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
import { requestGuard } from 'app/shell/request-routes';
import { WayBackService } from 'app/shell/way-back.service';
import { claimSubjects, claimFamilyOf } from './rules/claim-contracts';
import { CLAIMS_FAMILY_AUTO } from './rules/claim-families';
import { CLAIMS_CONTACT_COMPANY_CODE, CLAIMS_CONTACT_CONTRACT_PREFIX } from './rules/claims-helper';
import { GetClaimContactInformations } from './state/claims.actions';
import { ClaimsState } from './state/claims.state';

const DETAILS_PATIENCE_MS = 10_000;

const home = () => inject(Router).createUrlTree(['/', HOME_ROUTE]);

/**
 * The steps of a declaration open until the insurer has it, and for the contract and the event that the address names: there is one
 * declaration at a time.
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

/** Customers tell first how to reach them, and finish what they are changing there, whichever way leads on. */
export const ClaimCustomerGuard: CanActivateFn = ({ queryParams: { famille, contrat } }): GuardResult => {
  const { customer } = inject(Store).selectSnapshot(ClaimsState.currentDeclaration) ?? {};
  const page = ['/', CLAIMS_ROUTE, ...CLAIM_INSURED_INFO_PATH.split('/')];
  return (!!customer && !customer.isIncomplete) || inject(Router).createUrlTree(page, { queryParams: { famille, contrat } });
};

/**
 * Where a contract covers several vehicles, the customer says which one it is about, whichever way has led here: before the first step, or
 * before the event where its details have come late. Without them, a contract is declared as a whole.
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

/** Nothing is confirmed but what the engine has just taken over, and once more after a reload. */
export const ClaimConfirmationGuard = requestGuard(
  (store) => store.selectSnapshot(ClaimsState.isDeclared) || inject(WayBackService).isAtEnd,
  () => ['/', CLAIMS_ROUTE],
);

/** Where nobody in particular handles the contract's claims, or nobody can tell, the customer's intermediary does. */
export const ClaimContactGuard: CanActivateFn = (): GuardResult | Observable<GuardResult> => {
  const store = inject(Store);
  const contactPage = inject(Router).createUrlTree(['/', CONTACT_ROUTE]);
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
