import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { BareHttp } from 'app/core/http/bare-http';
import { withoutNulls } from 'app/core/http/without-nulls';
import { hyphenate } from '../formats/string-utils';

/**
 * Reads the demo's recorded answers. Those of `getClaimDetails` in `ClaimApiService`, for example, are under
 * "assets/demo/claim/claim-details".
 */
@Injectable({ providedIn: 'root' })
export class DemoService {
  private readonly http = inject(BareHttp);

  /** `argument`: selects one of several recorded answers, for example by a contract's number. */
  getServiceData<Answer>(service: string, method: string, argument?: unknown): Observable<Answer> {
    const folder = hyphenate(service).replace('-api-service', '');
    const path = `assets/demo/${folder}/${hyphenate(method).replace('get-', '')}`;
    if (/binary/i.test(method)) {
      return this.http.get(`${path}/${fileName(argument)}.pdf`, { responseType: 'blob' }) as Observable<Answer>;
    }
    // `true` asks for the answer as a PDF. No call passes `false`.
    if (typeof argument === 'boolean') return this.read(`${path}.pdf.json`);
    const key = typeof argument === 'string' ? argument : (argument as { id?: unknown } | undefined)?.id;
    return this.read(key ? `${path}/${fileName(key)}.json` : `${path}.json`);
  }

  private read<Answer>(path: string): Observable<Answer> {
    return this.http.get<Answer>(path).pipe(map(withoutNulls));
  }
}

/** Returns the path of the file for a key. Contract numbers can contain spaces and slashes; each slash leads into a subfolder. */
const fileName = (key: unknown): string => String(key).split('/').map(encodeURIComponent).join('/');
