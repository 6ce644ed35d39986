import { computed, inject } from '@angular/core';
import { contractDetailsFromRoute } from '../../state/contract-from-route';
import { HabitationContractPageGetContractDetails } from '../../state/contract.actions';
import { HabitationViewService } from '../../state/habitation-view.service';

/** The home's contract in the address of a page or tab, with its product line. */
export function homeContractFromRoute() {
  const view = inject(HabitationViewService);
  const route = contractDetailsFromRoute(HabitationContractPageGetContractDetails);
  return { ...route, view, type: computed(() => (route.contract() ? view.getHabitationType(route.contract()!) : undefined)) };
}
