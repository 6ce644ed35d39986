/*
 * Sends reimbursement and quotation requests in two stages: first the files, then the request that
 * refers to them. The public methods supply the options and the function that builds their kind of
 * request, and `send` does the work they share.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, forkJoin, map, throwError } from 'rxjs';
import { OrboxApiService } from 'app/core/files/orbox-api.service';
import { translator } from 'app/core/i18n/translator';
import { EaiApiService } from 'app/core/requests/eai-api.service';
import type { EaiRequest } from 'app/core/requests/eai-request';
import { sending } from 'app/core/state/sending';
import * as requests from '../rules/health-request';

/** Uploads the documents of a request and, once all are uploaded, sends the request. */
@Injectable({ providedIn: 'root' })
export class HealthRequestService {
  private readonly documents = inject(OrboxApiService);
  private readonly requests = inject(EaiApiService);
  private readonly sendRequest = sending('health-request', 'fast.form.send.outcome');
  private readonly text = translator();

  sendReimbursementRequest(request: requests.ReimbursementRequest): Observable<unknown> {
    const yes = this.text('fast.form.answer.yes');
    const options = { sent: request.id, about: `reimbursement/${request.contractNumber}` };
    return this.send(options, request.documents, (uploaded) => requests.createReimbursementRequest(request, uploaded, yes));
  }

  sendQuotationRequest(request: requests.QuotationRequest): Observable<unknown> {
    const options = { sent: request.id, about: `quotation/${request.contractNumber}` };
    return this.send(options, request.documents, (uploaded) => requests.createQuotationRequest(request, uploaded));
  }

  private send(
    options: { sent?: number; about: string },
    documents: readonly requests.HealthDocument[] = [],
    create: (uploaded: requests.UploadedHealthDocument[]) => EaiRequest,
  ): Observable<unknown> {
    // `forkJoin` completes without a value for an empty list, so the request would silently never
    // be sent. The error makes this case visible to the caller.
    if (documents.length === 0) return throwError(() => new Error('[HealthService] Error no documents to upload'));
    // Uploads run side by side and give one result in the order of the documents. If one fails,
    // the whole fails and no request is created. Each result keeps its document type, which the
    // upload itself doesn't receive.
    const uploads = forkJoin(
      documents.map(({ documentType, document }) =>
        this.documents.upload(document).pipe(map((orboxData) => ({ documentType, orboxData }))),
      ),
    );
    return this.sendRequest.after(uploads, (uploaded) => this.requests.request(create(uploaded)), options);
  }
}
