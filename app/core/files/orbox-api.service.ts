import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';

const UPLOAD_ENDPOINT = '/oapi-ws/api/orbox/v1/upload';

/** The reference is required: without it, a request would be sent without its document, but look complete. */
const STORED_DOCUMENT = {
  originalName: 'text',
  'ref!': 'text',
  absolutePath: 'text',
  mimeType: 'text',
  _links: [{ href: 'text' }],
} as const;

/** A document that the customer has uploaded to the document box, in the form that the requests need. */
export interface OrboxUpload {
  name: string;
  ref: string;
  absolutePath: string;
  originalName: string;
  mimeType: string;
  href: string | null;
}

@Injectable({ providedIn: 'root' })
export class OrboxApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware('OrboxApiService', 'upload')
  upload(file: File): Observable<OrboxUpload> {
    const form = new FormData();
    form.append('file', file, file.name);
    return this.oapi.ask(STORED_DOCUMENT, UPLOAD_ENDPOINT, form).pipe(
      map(({ originalName = file.name, ref, absolutePath = '', mimeType = file.type, _links }) => {
        // An empty reference counts as missing.
        if (!ref) throw new Error('The document has not been stored');
        return { name: originalName, ref, absolutePath, originalName, mimeType, href: _links?.[0]?.href ?? null };
      }),
    );
  }
}
