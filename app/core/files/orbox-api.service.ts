import { Injectable } from '@angular/core';
import { Observable, map, of, tap } from 'rxjs';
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
  private readonly uploads = new WeakMap<File, OrboxUpload>();

  /** Uploads a file only once: if the request with it has failed, the next one refers to the same document. */
  upload(file: File): Observable<OrboxUpload> {
    const known = this.uploads.get(file);
    return known ? of(known) : this.store(file).pipe(tap((sent) => this.uploads.set(file, sent)));
  }

  /** Returns the document of a file that was uploaded before. */
  uploadOf(file: File): OrboxUpload | undefined {
    return this.uploads.get(file);
  }

  @DemoAware('OrboxApiService', 'upload')
  private store(file: File): Observable<OrboxUpload> {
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
