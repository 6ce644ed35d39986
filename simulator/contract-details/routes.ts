import { recorded } from '../http/recorded.ts';
import type { Routes } from '../http/router.ts';

const CONTRACTS = '/oapi/oapi-eci-ws/api/user/contrats';
const SAVINGS = '/oapi/oapi-eci-ws/api/epargneWz/contrats/{numero}';
const PROVIDENT = '/apigee/vuna/prevoyance-sante/v1/private/contrat/{numero}';
const RETIREMENT = '/apigee/vunret/api/user/contrats/retraite/{numero}/v1';

const routes: Routes = {
  [`GET ${CONTRACTS}/mrh/{numero}/details`]: recorded('contract-details/details-contrat/{numero}'),
  [`GET ${CONTRACTS}/pro/{numero}/details`]: recorded('contract-details/details-contrat/{numero}'),
  [`GET ${CONTRACTS}/auto/{numero}/details`]: recorded('contract-details/details-contrat/{numero}'),
  [`GET ${CONTRACTS}/animal/{codeCie}/{numero}/details`]: recorded('contract-details/pet-details-contrat/{numero}'),
  [`GET ${CONTRACTS}/{numero}/reduit`]: recorded('contract-details/contract-summary/{numero}'),
  [`POST ${SAVINGS}/details`]: recorded('contract-details/wz-savings-contract-details/{numero}'),
  [`POST ${SAVINGS}/transactions`]: recorded('contract-details/w-z-transactions/{numero}'),
  [`GET ${PROVIDENT}/reglements`]: recorded('contract-details/prevoyance-payments/{numero}'),
  [`GET ${PROVIDENT}/dossiers`]: recorded('contract-details/prevoyance-files/{numero}'),
  [`GET ${PROVIDENT}/details`]: recorded('contract-details/prevoyance-contract-details/{numero}'),
  [`GET ${RETIREMENT}/infos-generales`]: recorded('contract-details/retirement-general-contract-details/{numero}'),
  [`GET ${RETIREMENT}/repartion-epargne`]: recorded('contract-details/retirement-savings-distribution-details/{numero}'),
  [`GET ${RETIREMENT}/projection-rente`]: recorded('contract-details/retirement-pension-projection-details/{numero}'),
  [`GET ${RETIREMENT}/liste-operations`]: recorded('contract-details/retirement-operations-details/{numero}'),
  [`GET ${RETIREMENT}/liste-fonds`]: recorded('contract-details/retirement-funds-details/{numero}'),
};

export default routes;
