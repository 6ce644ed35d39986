/*
 * Checks the headers, methods and addresses of one read request and one update, once as the phone
 * app and once as the other channel. The requests are caught by Angular's HTTP testing controller,
 * so no server is needed.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { testApp } from 'app/testing/test-app';
import type { LcbftCustomerFileUpdate } from './customer-file';
import { LcbftDataCollectionApiService } from './lcbft-data-collection-api.service';

describe('the requests for the customer file', () => {
  it.each([
    [true, 'APP_MOBILE'],
    [false, 'KVO'],
  ])('tell the back end whether they come from the phone app: %s', (isApp, origin) => {
    // The set-up must come before the injection, because the service creates its back-end client
    // while it is constructed.
    testApp({ isApp: () => isApp, environment: { apigeeUrl: 'https://a.example' } });
    const api = TestBed.inject(LcbftDataCollectionApiService);
    api.getLcbftNomenclatures('pays').subscribe();
    api.updateLcbftCustomerData('r1', { numeroClient: '12' } as LcbftCustomerFileUpdate).subscribe();
    const sent = TestBed.inject(HttpTestingController).match(() => true);
    const headers = ['x-application-id', 'x-request-id'];
    // `headers.get` returns null for an absent header, so the null shows that the read request has
    // no request id.
    expect(sent.map(({ request }) => [request.method, request.url, ...headers.map((name) => request.headers.get(name))])).toEqual([
      ['GET', 'https://a.example/vuccl/api/v1/nomenclatures/pays', origin, null],
      ['PUT', 'https://a.example/vuccl/api/v1/dossiers-clients/12', origin, 'r1'],
    ]);
  });
});
