import { Observable, TimeoutError, catchError, concat, defer, endWith, merge, of, scan, timeout } from 'rxjs';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { HealthApiService } from '../api/health-api.service';
import type { ReimbursementsAnswer, ReimbursementsInformations } from '../api/health-records';

/** Periods in months before today. The back end returns payments to professionals for half a year at most per request. */
const PERIODS = [
  [6, 0],
  [12, 6],
  [18, 12],
  [24, 18],
];

/** After one request has timed out, the next ones get this shorter timeout. */
const SECOND_TIMEOUT_MS = 10_000;

export const AWAITED_REIMBURSEMENTS: ReimbursementsInformations = { reglements: [], isAnyAPICallKO: false, isLoading: true };

/**
 * Loads all payments of a contract in the last two years with five requests. Emits the payments loaded so far after each answer, and never
 * fails.
 */
export function fetchReimbursements(api: HealthApiService, contractNumber: string): Observable<ReimbursementsInformations> {
  const today = CalendarDate.today();
  let patience = ANSWER_TIMEOUT_MS;
  const answerOr = (request: () => Observable<ReimbursementsAnswer>) =>
    defer(() => request().pipe(timeout(patience))).pipe(
      catchError((error: unknown) => {
        if (error instanceof TimeoutError) patience = SECOND_TIMEOUT_MS;
        return of('failed' as const);
      }),
    );
  const toProfessionals = PERIODS.map(([from, to]) =>
    answerOr(() =>
      api.getThirdPartyReimbursements(contractNumber, today.plus({ months: -from }).plus({ days: 1 }), today.plus({ months: -to })),
    ),
  );
  return merge(
    answerOr(() => api.getInsuredReimbursements(contractNumber)),
    concat(...toProfessionals),
  ).pipe(
    endWith('ended' as const),
    scan((held: ReimbursementsInformations, answer) => {
      if (answer === 'ended') return { ...held, isLoading: false };
      if (answer === 'failed') return { ...held, isAnyAPICallKO: true };
      const personne = held.personne ?? answer?.personne ?? undefined;
      return { ...held, personne, reglements: [...held.reglements, ...(answer?.reglements ?? [])] };
    }, AWAITED_REIMBURSEMENTS),
  );
}
