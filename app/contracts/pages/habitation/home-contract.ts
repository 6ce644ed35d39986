import { computed, inject } from '@angular/core';
import { contractDetailsFromRoute } from '../../state/contract-from-route';
import { HabitationContractPageGetContractDetails } from '../../state/contract.actions';
import { HabitationViewService } from '../../state/habitation-view.service';

/** Returns the home contract to which the URL of a page or tab belongs, with its product line. */
export function homeContractFromRoute() {
  const view = inject(HabitationViewService);
  const route = contractDetailsFromRoute(HabitationContractPageGetContractDetails);
  return { ...route, view, type: computed(() => (route.contract() ? view.getHabitationType(route.contract()!) : undefined)) };
}
