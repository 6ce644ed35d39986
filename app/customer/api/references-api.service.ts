/*
 * Loads one reference table, chosen by its name, as a list of pairs of code and value. Nothing is
 * cached here, so each call sends its own request unless the decorator answers it.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { Read } from 'app/core/http/in-form';

const REFERENCE_ENTRY = { 'codeParam!': 'text', 'valeurParam!': 'text' } as const;
export type ReferenceEntry = Read<typeof REFERENCE_ENTRY>;

/** Requests the reference tables, which explain the codes in the customer's records. */
@Injectable({ providedIn: 'root' })
export class ReferencesApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware('ReferencesApiService', 'getReferenceTable')
  getReferenceTable(table: string): Observable<ReferenceEntry[]> {
    // The brackets around the form say that the answer is a bare list, not an object with a list
    // inside.
    return this.oapi.get([REFERENCE_ENTRY], '/oapi-eci-ws/api/common/rce/t3/listeParamsTable/{table}', { table });
  }
}
