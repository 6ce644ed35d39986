import type { TrackRouteDefinition } from 'app/core/tracking/track-records';
import type { Contract } from 'app/customer/api/customer-records';
import { familyOf } from './contract-helper';

/**
 * Returns the page view of a contract's page or tab, for `TrackingService.sendTrackRouteForData`. The words name the family, the tab and
 * what is below it: `contractPageView(contract, ['complementaire_sante', 'mes_garanties'])`. `own` replaces default values.
 */
export function contractPageView(contract: Contract, words: string[], own: TrackRouteDefinition = {}): TrackRouteDefinition {
  const [family, tab, detail] = words;
  return {
    contract_id: contract.numero,
    product_name: contract.categorieFamille?.libelleProduitTranscode,
    product_category: familyOf(contract),
    page_name: words.join('_'),
    page_cat1: 'mes_contrats',
    page_cat2: family,
    ...(tab && { page_cat3: tab }),
    ...(detail && { page_cat4: detail }),
    ...own,
  };
}
