/*
 * Describes each health request by its URL, its values and the record form by which the answer is
 * read, and leaves the sending to `oapi`. Only the staff guide is fetched with `HttpClient`, as it
 * belongs to the app's own assets. The two public methods for lists of payments share one private
 * method, which builds the query from a recipient type and a period. The texts passed to
 * `DemoAware` repeat the method names, so look at them when renaming a method.
 */
import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { backEnd } from 'app/core/http/back-end';
import * as records from './health-records';

const SERVICE = 'HealthApiService';
const USER = '/oapi-eci-ws/api/user';
/**
 * `{{number}}` stays in the text as a placeholder: only `${USER}` is filled in here, and the
 * number is passed along with each request.
 */
const CONTRACT = `${USER}/contrats/sante/{{number}}`;
const GROUP = `${USER}/contrats/collectif/sante`;

/** Requests about health contracts. Callers pass contract numbers as they are: the URLs encode them. */
@Injectable({ providedIn: 'root' })
export class HealthApiService {
  private readonly http = inject(HttpClient);
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware(SERVICE, 'getRecipients')
  getRecipients(number: string): Observable<{ ayantDroits?: records.HealthBeneficiary[] }> {
    // The list is optional in the answer, so callers have to handle its absence.
    return this.oapi.get({ ayantDroits: [records.HEALTH_BENEFICIARY] }, `${CONTRACT}/v1/beneficiaires`, { number });
  }

  @DemoAware(SERVICE, 'getPlan')
  getPlan(number: string): Observable<{ formuleSanteSouscrite?: records.HealthPlan }> {
    return this.oapi.get({ formuleSanteSouscrite: records.HEALTH_PLAN }, `${CONTRACT}/V1/formules`, { number });
  }

  /** Returns the cards for health professionals, as records or as Base64 PDFs. */
  @DemoAware(SERVICE, 'getThirdPartyCards')
  getThirdPartyCards(isPdf?: true): Observable<records.ThirdPartyCards> {
    // The format decides which part of the answer to read: `CardFilesService` asks for "pdf" and
    // reads `datas`. The parameter accepts only `true`; leave it out to get records.
    return this.oapi.get(records.THIRD_PARTY_CARDS, `${USER}/almerys/cartetp/?format=${isPdf ? 'pdf' : 'json'}`);
  }

  /** Returns the payments to the insured in the last two years. */
  @DemoAware(SERVICE, 'getInsuredReimbursements')
  getInsuredReimbursements(number: string): Observable<records.ReimbursementsAnswer> {
    // Read once, so that both ends of the period refer to the same day, even around midnight.
    const today = CalendarDate.today();
    return this.getReimbursements(number, 'ASSURE', today.plus({ years: -2 }), today);
  }

  /** Returns the payments to health professionals between two dates. */
  @DemoAware(SERVICE, 'getThirdPartyReimbursements')
  getThirdPartyReimbursements(number: string, from: CalendarDate, to: CalendarDate): Observable<records.ReimbursementsAnswer> {
    return this.getReimbursements(number, 'TIERS', from, to);
  }

  @DemoAware(SERVICE, 'getReimbursementDetails', 1)
  getReimbursementDetails(number: string, id: string): Observable<records.ReimbursementDetail> {
    return this.oapi.get(records.REIMBURSEMENT_DETAIL, `${CONTRACT}/v1/reglements/{/id}`, { number, id });
  }

  /** Returns the statement of a payment. */
  @DemoAware(SERVICE, 'downloadBinaryReimbursementDetailsFile', 1)
  downloadBinaryReimbursementDetailsFile(number: string, id: string): Observable<Blob> {
    return this.oapi.getFile(`${CONTRACT}/reglements/v1/{/id}/binaires`, { number, id });
  }

  /** Returns the guide to benefits for the insurer's own staff. */
  getGuarantiesCollaboratorFile(): Observable<Blob> {
    return this.http.get('assets/documents/health-guaranty/Guide_des_prestations_RH.pdf', { responseType: 'blob' });
  }

  @DemoAware(SERVICE, 'getAniGuaranties')
  getAniGuaranties(number: string): Observable<records.AniGuaranties> {
    return this.oapi.get(records.ANI_GUARANTIES, `${GROUP}/ani/{{number}}/garanties`, { number });
  }

  @DemoAware(SERVICE, 'getNotAniGuaranties')
  getNotAniGuaranties(number: string): Observable<records.NotAniGuaranties> {
    return this.oapi.get(records.NOT_ANI_GUARANTIES, `${GROUP}/horsani/{{number}}/garanties`, { number });
  }

  private getReimbursements(
    number: string,
    typeDestinataire: records.RecipientType,
    from: CalendarDate,
    to: CalendarDate,
  ): Observable<records.ReimbursementsAnswer> {
    // `map` keeps the order, so the first text belongs to `from` and the second to `to`.
    const [dateDebutPeriode, dateFinPeriode] = [from, to].map((day) => day.format('DDMMYYYY'));
    // The criteria travel as JSON in a single query parameter, such as
    // {"typeDestinataire":"TIERS", …} with both dates. The JSON is passed as a value and not
    // written into the URL template, where its braces would mix with those of the placeholders.
    const demande = JSON.stringify({ typeDestinataire, dateDebutPeriode, dateFinPeriode });
    return this.oapi.get(records.REIMBURSEMENTS_ANSWER, `${CONTRACT}/v1/reglements?demande={demande}`, { number, demande });
  }
}
