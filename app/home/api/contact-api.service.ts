/*
 * Passes a customer's request for a phone call on to the back end with a single POST. The caller
 * fills in the whole object, which becomes the body unchanged, so the formats noted on its fields
 * are up to the caller.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';

/** Request for a phone call to the customer. */
export interface CallbackRequest {
  nom: string | null;
  prenom: string | null;
  raisonSociale: string | null;
  /** Ten digits. */
  telephone: string;
  /** "DDMMYYYY" */
  dateRappel: string;
  horaireRappel: string;
  commentaire: string | null;
  /**
   * Unlike the nullable fields above, this one may also be left out of the object.
   */
  reseau?: string | null;
  email?: string | null;
  civilite: string | null;
  intermediaire: string | null;
  /** Identifier of the office of the customer's intermediary. */
  bureau: string | null;
  complementAdresse1?: string | null;
  complementAdresse2?: string | null;
  intituleAdresse: string;
  lieudit?: string | null;
  ville?: string | null;
  codePostal?: string | null;
  urlReferreur: string;
  tracking: string;
  familleProduit: string;
}

@Injectable({ providedIn: 'root' })
export class ContactApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware('ContactApiService', 'sendCallbackRequest', -1)
  sendCallbackRequest(request: CallbackRequest): Observable<unknown> {
    // The answer is typed as unknown, so callers must check its form before they read from it.
    return this.oapi.post('/oapi-ws/api/conquete/salesforces/contacts', request);
  }
}
