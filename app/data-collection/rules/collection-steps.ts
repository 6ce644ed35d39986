import * as AreaConstants from 'app/core/area-constants';
import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/** The steps to update the regulatory file, in order. The frame, the routes and the navigation read them here. */
export const COLLECTION_STEPS = {
  civility: {
    path: AreaConstants.REGULATORY_DATA_CIVILITY_ROUTE,
    text: 'lcbftDataCollection.civility.page.step1.name',
    name: 'civilityForm',
    back: 'unasked',
  },
  situation: {
    path: AreaConstants.REGULATORY_DATA_SITUATION_ROUTE,
    text: 'lcbftDataCollection.per.pro.situation.page.step2.name',
    name: 'situationForm',
  },
  patrimony: {
    path: AreaConstants.REGULATORY_DATA_ASSETS_ROUTE,
    text: 'lcbftDataCollection.patrimony.page.step3.name',
    name: 'patrimonyForm',
  },
  complements: {
    path: AreaConstants.REGULATORY_DATA_COMPLEMENTS_ROUTE,
    text: 'lcbftDataCollection.complements.page.step4.name',
    name: 'complementsForm',
  },
  // The file has been sent, so there is nothing left to cancel.
  done: {
    path: AreaConstants.REGULATORY_DATA_THANKS_ROUTE,
    text: 'lcbftDataCollection.complements.page.step5.name',
    back: 'hidden',
    hasNoExit: true,
  },
} satisfies Record<string, FunnelStep>;
