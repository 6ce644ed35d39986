/*
 * Reads and updates a customer's regulatory file, reads its update status and fetches code lists,
 * all through one back-end client. The read requests pass a description of the expected answer
 * from `customer-file`, while the update passes the file itself as the body. All four requests
 * carry a header that names the calling channel, and the update adds a request id.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { DeviceService } from 'app/core/device/device.service';
import { backEnd } from 'app/core/http/back-end';
import type { LcbftNomenclatureName } from '../rules/data-collection-codes';
import {
  LCBFT_ACTUALISATION,
  LCBFT_CUSTOMER_FILE,
  LCBFT_NOMENCLATURE,
  LcbftActualisation,
  LcbftCustomerFile,
  LcbftCustomerFileUpdate,
  LcbftNomenclature,
} from './customer-file';

/**
 * The name in braces matches a key of the parameters passed with the request: `{ numeroClient:
 * '12' }` gives a path that ends in `/12`.
 */
const FILE_ENDPOINT = '/vuccl/api/v1/dossiers-clients/{numeroClient}';
const NOMENCLATURE_ENDPOINT = '/vuccl/api/v1/nomenclatures/{name}';

/** Requests for the customer file that the law against money laundering requires. */
@Injectable({ providedIn: 'root' })
export class LcbftDataCollectionApiService {
  private readonly apigee = backEnd('apigeeUrl');
  private readonly device = inject(DeviceService);

  /**
   * The fallback uses `||`, so an empty number in the file is replaced by the requested one just
   * like a missing number.
   */
  @DemoAware('LcbftDataCollectionApiService', 'getLcbftCustomerData')
  getLcbftCustomerData(numeroClient: string): Observable<LcbftCustomerFile> {
    const file$ = this.apigee.get(LCBFT_CUSTOMER_FILE, FILE_ENDPOINT, { numeroClient }, { headers: this.origin() });
    // The update needs the customer number, which may be missing in the file.
    return file$.pipe(map((file) => ({ ...file, numeroClient: file.numeroClient || numeroClient })));
  }

  /** `xRequestId`: the request id in the response with the logged-in user's data. */
  @DemoAware('LcbftDataCollectionApiService', 'updateLcbftCustomerData')
  updateLcbftCustomerData(xRequestId: string, file: LcbftCustomerFileUpdate): Observable<unknown> {
    const headers = { ...this.origin(), 'x-request-id': xRequestId };
    // The number in the path is taken from the body, so the two can't refer to different
    // customers.
    return this.apigee.put(FILE_ENDPOINT, file, { numeroClient: file.numeroClient }, { headers });
  }

  @DemoAware('LcbftDataCollectionApiService', 'getLcbftActualisationStatus')
  getLcbftActualisationStatus(numeroClient: string): Observable<LcbftActualisation> {
    return this.apigee.get(LCBFT_ACTUALISATION, `${FILE_ENDPOINT}/actualisation`, { numeroClient }, { headers: this.origin() });
  }

  @DemoAware('LcbftDataCollectionApiService', 'getLcbfNomenclature')
  getLcbftNomenclatures(name: LcbftNomenclatureName): Observable<LcbftNomenclature> {
    return this.apigee.get(LCBFT_NOMENCLATURE, NOMENCLATURE_ENDPOINT, { name }, { headers: this.origin() });
  }

  private origin(): Record<string, string> {
    return { 'x-application-id': this.device.isApp() ? 'APP_MOBILE' : 'KVO' };
  }
}
