/*
 * Describes the pages of a declaration to analytics, either as an address built from its parts or
 * as a full page view. The page view is set up once, where Angular allows inject, and the function
 * it returns can then be called at any later time. Each call reads the store and the browser's
 * location afresh, so it reports the state at that moment.
 */
import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import type { TrackRouteDefinition } from 'app/core/tracking/track-records';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { getClaimsQuizType } from '../../rules/claims-path';
import { ClaimsState } from '../../state/claims.state';

/** Returns the URL under which analytics track some pages. It may differ from the real one. */
export const trackedAddress = (path: string, page: string, family = '', event = ''): string =>
  `/${CLAIMS_ROUTE}/${path}?famille=${family}&evenement=${event}&page_title=declaration_sinistre_${page}`;

/**
 * Returns a function that sends the view of a declaration's page to analytics: `private readonly tellPage = claimPageView();`, then
 * `this.tellPage('evenement', 4)`. `own` replaces default values.
 */
export function claimPageView() {
  const store = inject(Store);
  const tracking = inject(TrackingService);
  const { location } = inject(WindowService).window;

  // Values in own are spread last, so they win over the defaults. Without a product, the family is
  // undefined and drops out of form_name: "AUTO" would give "declaration_sinistre_AUTO", no family
  // just "declaration_sinistre". The form path comes from the current response, or from the
  // initial one as long as there is no current one.
  return (page: string, step: number | string, own: TrackRouteDefinition = {}): void => {
    const { getCurrentODMResponse, getInitODMResponse } = ClaimsState;
    const { product } = store.selectSnapshot(ClaimsState.currentDeclaration) ?? {};
    const family = product && familyOf(product);
    const query = new URLSearchParams(location.search);
    query.delete('contrat');
    tracking.sendTrackRouteForData({
      contract_id: product?.numero,
      product_name: product?.libelle2Contrat,
      product_category: family,
      page_name: `declaration_sinistre_${page}`,
      page_cat1: 'declaration_sinistre',
      page_cat2: page,
      page_url: location.href,
      page_uri: `${location.pathname}?${query}`,
      form_type: 'adpi',
      form_name: ['declaration_sinistre', family].filter(Boolean).join('_'),
      form_step: step,
      adpi_form_path: getClaimsQuizType(store.selectSnapshot(getCurrentODMResponse) ?? store.selectSnapshot(getInitODMResponse)),
      ...own,
    });
  };
}
