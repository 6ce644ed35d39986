/*
 * Checks how `DemoAware` chooses between the decorated method and the demo's recorded files.
 * `call` decorates a throwaway class and calls it once, while `startApp` installs an app injector
 * whose store reports the shared `isDemo` flag. The first test expects the method's own answer,
 * and the table expects a request for a certain file, which the test then answers itself.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { Injector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { Observable, firstValueFrom, of } from 'rxjs';
import { testApp } from 'app/testing/test-app';
import { setAppInjector } from '../platform/app-injector';
import { DemoAware } from './demo-aware';

describe('DemoAware', () => {
  let isDemo = false;

  /** Other tests run in the same window and need a real customer. */
  afterEach(() => void (isDemo = false));

  // The store reads `isDemo` at each selection, so a test can change the flag after this call.
  // `parent` supplies `DemoService` and its HTTP client, which only the demo path needs.
  const startApp = (parent?: Injector) => {
    const store = { selectSnapshot: (select: (state: object) => unknown) => select({ user: { isDemo } }) };
    setAppInjector(Injector.create({ providers: [{ provide: Store, useValue: store }], parent }));
  };

  function call(marker: [string, string, number?], ...given: unknown[]): Observable<unknown> {
    class Api {
      private readonly base = 'back end';

      @DemoAware(...marker)
      ask(...asked: unknown[]): Observable<unknown> {
        // `this.base` in the answer shows that the decorator passes on `this` along with all the
        // arguments.
        return of([this.base, ...asked]);
      }
    }
    return new Api().ask(...given);
  }

  it('calls the back end until the app has started, and for every real customer', async () => {
    // With the demo on, only the lack of an injector can lead to the back end, so this step has to
    // come before `startApp`.
    isDemo = true;
    expect(await firstValueFrom(call(['A', 'b'], 1, 2))).toEqual(['back end', 1, 2]);
    isDemo = false;
    startApp();
    expect(await firstValueFrom(call(['A', 'b'], 1, 2))).toEqual(['back end', 1, 2]);
  });

  // Only texts, or the `id` of an object, become a file name: the number 12 and `{}` lead to the
  // method's plain file. A boolean, even `false`, leads to ".pdf.json".
  // "ExceptionalDepositService" keeps its ending because only "-api-service" is cut off.
  it.each<[[string, string, number?], unknown[], string]>([
    [['ContractDetailsApiService', 'getWZTransactions'], ['12'], 'contract-details/w-z-transactions/12.json'],
    [['ContractDetailsApiService', 'getContractSummary'], ['A/1 2'], 'contract-details/contract-summary/A/1%202.json'],
    [['ExceptionalDepositService', 'getEligibility'], ['12'], 'exceptional-deposit-service/eligibility/12.json'],
    [['DocumentsApiService', 'getBinaryEditicDocument', 1], ['12', 'D3'], 'documents/binary-editic-document/D3.pdf'],
    [['ClaimApiService', 'getClaimDetails'], [{ id: 'S1' }], 'claim/claim-details/S1.json'],
    [['FastApiService', 'callFast'], [{}], 'fast/call-fast.json'],
    [['CustomerApiService', 'getIbans'], [], 'customer/ibans.json'],
    [['CustomerApiService', 'updateAddress', -1], ['12'], 'customer/update-address.json'],
    [['ReferencesApiService', 'getReferenceTable'], [12], 'references/reference-table.json'],
    [['HealthApiService', 'getThirdPartyCards'], [false], 'health/third-party-cards.pdf.json'],
  ])('answers the call %j with the arguments %j from the file %s', async (marker, given, file) => {
    isDemo = true;
    testApp();
    startApp(TestBed.inject(Injector));
    const answer = firstValueFrom(call(marker, ...given));
    // The decorator imports the service on demand, so the request comes later than the call;
    // `expectOne` throws until then and is tried again.
    const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(`assets/demo/${file}`));
    // The PDF is requested with the response type `blob`, so its test answer must be a `Blob`.
    const data = file.endsWith('.pdf') ? new Blob() : { recorded: true };
    request.flush(data);
    expect(await answer).toEqual(data);
  });
});
