/*
 * Ties the five step actions to their routes, so that dispatching one of them opens the matching
 * page. The state class holds no data and serves as the owner of the table.
 */
import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { REGULATORY_DATA_COLLECTION_ROUTE } from 'app/core/area-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { COLLECTION_STEPS } from '../rules/collection-steps';
import * as Actions from './data-collection.actions';

/** Opens the steps for an update of the regulatory file. */
@State({ name: 'lcbft_data_collection_navigate' })
@Injectable()
export class LcbftDataCollectionNavigateState {}

/**
 * Puts a step's path under the data-collection route of the product family, so that the rows below
 * name only their step.
 */
const step = ({ path }: { path: string }) => ({ path: contractPath(ProductFamily.EPARGNE, REGULATORY_DATA_COLLECTION_ROUTE, path) });

// Runs as a side effect of importing the module and needs the class above, which must therefore be
// declared first.
navigationTable(LcbftDataCollectionNavigateState, [
  opens(Actions.NavigateToLcbftStep1, step(COLLECTION_STEPS.civility)),
  opens(Actions.NavigateToLcbftStep2, step(COLLECTION_STEPS.situation)),
  opens(Actions.NavigateToLcbftStep3, step(COLLECTION_STEPS.patrimony)),
  opens(Actions.NavigateToLcbftStep4, step(COLLECTION_STEPS.complements)),
  opens(Actions.NavigateToLcbftStep5, step(COLLECTION_STEPS.done)),
]);
