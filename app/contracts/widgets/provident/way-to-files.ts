import { inject } from '@angular/core';
import { Router } from '@angular/router';
import { CONTRACT_FILES_ROUTE } from 'app/core/area-constants';
import { WayBackService } from 'app/shell/way-back.service';
import { contractPath } from '../../rules/contract-path';

/**
 * Returns a function that leads from a claim file to the list. If the list was the previous page, the function goes back to it, so that the
 * list looks as the customer left it.
 */
export function wayToFiles(family: string, contractNumber: string): () => void {
  const router = inject(Router);
  const wayBack = inject(WayBackService);
  const list = router.createUrlTree(['/', ...contractPath(family, contractNumber, CONTRACT_FILES_ROUTE)]);
  const before = router.currentNavigation()?.previousNavigation?.finalUrl;
  const isBefore = !!before && router.serializeUrl(before) === router.serializeUrl(list);
  return () => (isBefore ? wayBack.goBack() : void router.navigateByUrl(list));
}
