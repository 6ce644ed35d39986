import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { mapQuestions } from '../rules/fast-helper';
import { FAST_IVO_DOCUMENTS, FastContext, FastForm, FastIvoDocument } from './fast-records';
import { FAST_TRACKING_WORKFLOW, FastTrackingWorkflow } from './fast-tracking-records';

/** Requests for the online forms. */
@Injectable({ providedIn: 'root' })
export class FastApiService {
  private readonly apigee = backEnd('apigeeUrl');
  private readonly contents = backEnd('drupalBackEndUrl');
  private readonly oapi = backEnd('oapiUrl');

  /**
   * Sends the questionnaire to the rules service, which returns the one that replaces it. For an empty questionnaire, the reply contains
   * the branches of insurance.
   */
  @DemoAware('FastApiService', 'callFast', -1)
  callFast(form: FastForm, contexte: FastContext): Observable<FastForm> {
    return this.oapi.exchange<FastForm | null>('/oapi-ws/api/odm/v2/questionnairefastreglesJson', { ...form, contexte }).pipe(map(ofForm));
  }

  /** Returns the paper forms that some questions require. */
  @DemoAware('FastApiService', 'getIvoDocumentDownloadLinks', -1)
  getIvoDocumentDownloadLinks(): Observable<{ data: FastIvoDocument[] }> {
    return this.contents.get(FAST_IVO_DOCUMENTS, '/orvantis/api/json/fast_ivo_documents');
  }

  /** Returns the requests that the customer has sent. */
  @DemoAware('FastApiService', 'fastTracking', -1)
  getFastTracking(): Observable<FastTrackingWorkflow> {
    return this.apigee.get(FAST_TRACKING_WORKFLOW, '/vunclient/api/private/clients/v1/suivi/DEMANDE_FAST');
  }
}

function ofForm(answer: FastForm | null): FastForm {
  if (!answer?.questionnaire) throw new Error('The answer holds no questionnaire');
  // A single answer may come without a list around it.
  return mapQuestions(answer, (question) => ({
    ...question,
    reponsesSelectionnees: question.reponsesSelectionnees && [question.reponsesSelectionnees].flat().filter(Boolean),
  }));
}
