import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { mapQuestions } from '../rules/fast-helper';
import { FAST_IVO_DOCUMENTS, FastContext, FastForm, FastIvoDocument } from './fast-records';
import { FAST_TRACKING_WORKFLOW, FastTrackingWorkflow } from './fast-tracking-records';

/** The back ends of online requests. */
@Injectable({ providedIn: 'root' })
export class FastApiService {
  private readonly apigee = backEnd('apigeeUrl');
  private readonly contents = backEnd('drupalBackEndUrl');
  private readonly oapi = backEnd('oapiUrl');

  /** The rules service evaluates a questionnaire: the answer takes its place. An empty one is answered with the branches. */
  @DemoAware('FastApiService', 'callFast', -1)
  callFast(form: FastForm, contexte: FastContext): Observable<FastForm> {
    return this.oapi.exchange<FastForm | null>('/oapi-ws/api/odm/v2/questionnairefastreglesJson', { ...form, contexte }).pipe(map(ofForm));
  }

  /** The paper forms that some questions ask for. */
  @DemoAware('FastApiService', 'getIvoDocumentDownloadLinks', -1)
  getIvoDocumentDownloadLinks(): Observable<{ data: FastIvoDocument[] }> {
    return this.contents.get(FAST_IVO_DOCUMENTS, '/orvantis/api/json/fast_ivo_documents');
  }

  /** The requests that the customer has sent. */
  @DemoAware('FastApiService', 'fastTracking', -1)
  getFastTracking(): Observable<FastTrackingWorkflow> {
    return this.apigee.get(FAST_TRACKING_WORKFLOW, '/vunclient/api/private/clients/v1/suivi/DEMANDE_FAST');
  }
}

function ofForm(answer: FastForm | null): FastForm {
  if (!answer?.questionnaire) throw new Error('The answer holds no questionnaire');
  // A single answer may come alone.
  return mapQuestions(answer, (question) => ({
    ...question,
    reponsesSelectionnees: question.reponsesSelectionnees && [question.reponsesSelectionnees].flat().filter(Boolean),
  }));
}
