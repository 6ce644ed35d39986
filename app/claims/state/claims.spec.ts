import { Router } from '@angular/router';
import { Subject } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import type { Contract } from 'app/contracts/api/customer-records';
import { testApp } from 'app/testing/test-app';
import type { Claim } from '../api/claim-records';
import { ClaimApiService } from '../api/claims-api.service';
import { ClaimsNavigateState } from './claims-navigation.state';
import { GetClaimContactInformation, OpenClaim } from './claims.actions';
import { ClaimsState } from './claims.state';

const claimOf = (familleProduit: string): Claim => ({
  id: '0025',
  contrat: { numero: 'A/1', categorieFamille: { familleProduit } } as Contract,
});

function setUp() {
  const calls: Subject<unknown>[] = [];
  const api = new Proxy({}, { get: () => () => calls[calls.push(new Subject()) - 1] });
  const app = testApp({
    states: [AuthenticationState, ClaimsState, ClaimsNavigateState],
    providers: [{ provide: ClaimApiService, useValue: api }],
  });
  const answer = (at: number, body: unknown) => {
    calls[at].next(body);
    calls[at].complete();
  };
  return { ...app, calls, answer };
}

describe('the state of claims', () => {
  it.each([
    ['auto-moto', (call: Subject<unknown>) => call.next({ workflow: {} }), '/sinistres/detail/0025'],
    ['habitation', (call: Subject<unknown>) => call.error(new Error('500')), '/sinistres/0025'],
    ['habitation', (call: Subject<unknown>) => call.next(null), '/sinistres/0025'],
    ['sante', undefined, '/sinistres/0025'],
  ])('opens a claim of the family %s where its course, or what else is known, can be read (%#)', async (family, end, address) => {
    const { store, calls, router } = setUp();
    store.dispatch(new OpenClaim(claimOf(family))).subscribe();
    expect(calls.length).toBe(end ? 1 : 0);
    end?.(calls[0]);
    calls[0]?.complete();
    await vi.waitFor(() => expect((router as Router).url).toBe(address));
  });

  it('never tells whom to ask about another contract', () => {
    const { store, answer, calls } = setUp();
    const ask = (contractNumber: string) =>
      void store.dispatch(new GetClaimContactInformation({ contractNumber, companyCode: '01' })).subscribe();
    const site = (Telsite: string) => ({
      calculPouvoirsIntermediaireV2Response: { calculPouvoirsIntermediaireV2Result: { Sortie: { Pouvregint: 1, Telsite } } },
    });
    const contact = () => store.selectSnapshot(ClaimsState.getClaimContact)?.Telsite;
    ask('A');
    answer(0, site('01'));
    expect(contact()).toBe('01');
    ask('B');
    expect(contact()).toBeUndefined();
    ask('C');
    answer(1, site('02'));
    expect(contact()).toBeUndefined();
    calls[2].error(new Error('500'));
    expect(contact()).toBeUndefined();
  });
});
