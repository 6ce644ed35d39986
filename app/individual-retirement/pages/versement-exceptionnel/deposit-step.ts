import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { depositPageView } from 'app/individual-retirement/rules/deposit-codes';
import { ExceptionalDepositFacadeService } from 'app/individual-retirement/state/deposit.facade';

/** Called by each page of a deposit. Sends the page view, and returns the deposit as the earlier steps have left it. */
export function depositStep(pageName: string) {
  inject(TrackingService).sendTrackRouteForData(depositPageView(pageName));
  const facade = inject(ExceptionalDepositFacadeService);
  return { facade, deposit: facade.selectDeposit(), contractNumber: contractNumberIn(inject(ActivatedRoute).snapshot) };
}
