import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { depositPageView } from 'app/individual-retirement/rules/deposit-codes';
import { ExceptionalDepositFacadeService } from 'app/individual-retirement/state/deposit.facade';

/** What each page of a deposit begins with: its page view, and the deposit as the steps before have left it. */
export function depositStep(pageName: string) {
  inject(TrackingService).sendTrackRouteForData(depositPageView(pageName));
  const facade = inject(ExceptionalDepositFacadeService);
  return { facade, deposit: facade.selectDeposit(), contractNumber: contractNumberIn(inject(ActivatedRoute).snapshot) };
}
