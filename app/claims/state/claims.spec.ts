/*
 * Drives the claims state through dispatched actions and checks the selectors, the router's
 * address and the messages. The claims API is replaced by a stub whose requests stay open until a
 * test settles them, so a test decides in which order replies and failures arrive. The first group
 * covers following a claim: its progress, the injury message and the contact. The second covers a
 * declaration from the choice of the event to the final request. There, engine documents are told
 * apart by their counter: the counter found in the state shows whether the sent payload, the kept
 * answers or a reply is held.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { ApplicationRef } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NavigationStart } from '@angular/router';
import { Subject } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { storedSession } from 'app/authentication/state/session/stored-session';
import { ContractState } from 'app/contracts/state/contract.state';
import type { Contract } from 'app/customer/api/customer-records';
import { AuthenticationStateUpdateCustomerInfo } from 'app/customer/state/customer-info.actions';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import type { Claim } from '../api/claim-records';
import type { ClaimsPathPayload, ClaimsPathRubric } from '../api/claims-path-records';
import { ClaimApiService } from '../api/claims-api.service';
import { initODMPayload } from '../rules/claims-path';
import { NavigateToClaimExitDeclarationPage } from './claims-navigation.actions';
import { ClaimsNavigateState } from './claims-navigation.state';
import * as Actions from './claims.actions';
import { getCorporalClaimMessageData } from './claims.selectors';
import { ClaimsState } from './claims.state';

const claimOf = (familleProduit: string): Claim => ({
  id: '0025',
  contrat: { numero: 'A/1', categorieFamille: { familleProduit } },
});

/**
 * Requests are addressed by their order: `calls[0]` is the first one made, and `sent[0]` is its
 * first argument. A test that sends one more request therefore shifts the indexes after it.
 */
function setUp() {
  const calls: Subject<unknown>[] = [];
  const sent: unknown[] = [];
  // Any method name works, so the stub needs no list of API methods. `push` returns the new
  // length, so the index less 1 is the Subject just added, and that Subject is returned as the
  // pending request.
  const api = new Proxy({}, { get: () => (body: unknown) => (sent.push(body), calls[calls.push(new Subject()) - 1]) });
  const app = testApp({
    states: [AuthenticationState, ClaimsState, ClaimsNavigateState, ContractState, CustomerInfoState],
    providers: [{ provide: ClaimApiService, useValue: api }],
  });
  // Emits and then completes, as an HTTP request does. Completion matters: `forkJoin` and `concat`
  // in the state go on only after it. Failures are raised with `calls[n].error` instead.
  const answer = (at: number, body: unknown) => {
    calls[at].next(body);
    calls[at].complete();
  };
  return { ...app, calls, sent, answer };
}

describe('the claims state', () => {
  it('takes over changes of the profile into the declaration, except for what was changed there', () => {
    const { store } = setUp();
    const customer = { email: 'old@roy.example', majEmail: false, phone: '0639981204', majTelephone: true };
    store.dispatch(new Actions.UpdateClaimDeclaration({ declaration: { customer } }));
    const contactPerso = { mail: 'new@roy.example', telPortable: '0639981205' };
    store.dispatch(new AuthenticationStateUpdateCustomerInfo({ contactPerso }));
    // `majEmail` is false, so the address follows the profile. `majTelephone` is true, so
    // 0639981204 stays although the profile now says 0639981205.
    expect(store.selectSnapshot(ClaimsState.currentDeclaration)!.customer).toEqual({ ...customer, email: 'new@roy.example' });
  });

  // The third family has no progress to load, so its missing callback stands for "no request is
  // expected".
  it.each([
    ['auto-moto', (call: Subject<unknown>) => call.next({ workflow: {} }), '/sinistres/detail/0025'],
    ['habitation', (call: Subject<unknown>) => call.error(new Error('500')), '/sinistres/0025'],
    ['sante', undefined, '/sinistres/0025'],
  ])('opens the progress of a claim of the family %s, or its summary if there is none (%#)', async (family, end, address) => {
    const { store, calls, router } = setUp();
    store.dispatch(new Actions.OpenClaim(claimOf(family))).subscribe();
    expect(calls.length).toBe(end ? 1 : 0);
    // After an error, `complete` on a Subject does nothing, so the same two steps serve the case
    // that succeeds and the one that fails.
    end?.(calls[0]);
    calls[0]?.complete();
    await vi.waitFor(() => expect(router.url).toBe(address));
  });

  // 18122020 is read as a date and shown with dots. 31022020 is no calendar date, so it becomes
  // "-". A value other than TELEPHONE_GESTIONNAIRE selects the service's number, which is null
  // here and becomes "-" too.
  it.each([
    ['TELEPHONE_GESTIONNAIRE', '18122020', { claimDate: '18.12.2020', claimId: 'C1', tel: '01' }],
    ['TELEPHONE_ABSENT', '31022020', { claimDate: '-', claimId: 'C1', tel: '-' }],
  ])('shows the data of a claim with an injury, and "-" for missing ones: %s, %s', (telephoneToDisplay, dateOuverture, told) => {
    const { store, answer } = setUp();
    const message = () => store.selectSnapshot(getCorporalClaimMessageData('0025'));
    store.dispatch(new Actions.GetClaimDetailsForDetailPage(claimOf('auto-moto'))).subscribe();
    expect(message()).toBeUndefined();
    const numbers = { telephoneGestionnaire: '01', telephoneService: null };
    answer(0, { extra: { afficherMessage: 'BANDEAU_CORPOREL', idSinistre: 'C1', telephoneToDisplay, dateOuverture, ...numbers } });
    expect(message()).toEqual(told);
  });

  // The request for B is still open when C is asked for. Its late reply, 02, must not appear under
  // C, and the failure of C must not bring an earlier contact back.
  it('never shows the contact of another contract', () => {
    const { store, answer, calls } = setUp();
    const ask = (contractNumber: string) =>
      void store.dispatch(new Actions.GetClaimContactInformation({ contractNumber, companyCode: '01' })).subscribe();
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

/** An answer of the claims engine, identified by its counter. */
const payload = (compteurAppel: number, ...elements: [typeElement: string, valeurElement: string][]) =>
  ({
    parcoursIndemnisation: { elements: elements.map(([typeElement, valeurElement]) => ({ typeElement, valeurElement })) },
    questionnaire: { compteurAppel, rubriques: [] },
  }) as unknown as ClaimsPathPayload;

describe('a declaration', () => {
  // Session storage outlives a test. A trace of a declaration with an unknown outcome would
  // otherwise make a later test ask whether to send it again.
  beforeEach(() => sessionStorage.clear());

  // Returns the app with a declaration already begun, because `GetNextOdmRubric` sends nothing
  // without one.
  function begun() {
    const app = setUp();
    const { store } = app;
    const product = { numero: 'A/1' } as Contract;
    store.dispatch(new Actions.UpdateClaimDeclaration({ declaration: { product } }));
    return {
      ...app,
      begin: () => store.dispatch(new Actions.UpdateClaimDeclaration({ declaration: { product } })),
      // The counter of the document in the state, or undefined if none is held.
      held: () => store.selectSnapshot(ClaimsState.getCurrentODMResponse)?.questionnaire.compteurAppel,
      // The returned array fills later. If it is still empty at the end of a test, the dispatch
      // has neither completed nor failed, as expected for a request that was replaced or held
      // back.
      post: (count: number) => {
        const told: string[] = [];
        store
          .dispatch(new Actions.GetNextOdmRubric(payload(count)))
          .subscribe({ next: () => told.push('answer'), error: () => told.push('failure') });
        return told;
      },
      sendEvent: (eventCode: string, count: number) =>
        void store
          .dispatch(new Actions.SendEventGetOdmResponseAndGoToNextStep({ product }, payload(count), 'AUTO', eventCode, 'A/1'))
          .subscribe(),
      url: () => app.router.url,
    };
  }

  it('sends the contract, its only vehicle, the drivers and the customer with each request, also if they are loaded late', () => {
    const { store, sent } = setUp();
    const product = { numero: 'A/1', categorieFamille: { familleProduit: 'auto-moto' } };
    store.dispatch(new Actions.UpdateClaimDeclaration({ declaration: { product } }));
    const conducteurs = [{ type: 'principal', nom: 'ROY', prenom: 'Léa', personneMorale: undefined }];
    const details = { 'A/1': { vehiculeQuatreRoues: [{ immatriculation: 'HB-274-CT', conducteurs }] } };
    // The contract's details arrive after the declaration has begun, so the vehicle can't have
    // been stored with it and has to be looked up at the request.
    store.reset({ ...store.snapshot(), contracts: { details } });
    store.dispatch(new AuthenticationStateUpdateCustomerInfo({ infosGeneralesClient: { nom: 'ROY' } }));

    const rubric = (idRubrique: string, ...rubriques: object[]) => ({ idRubrique, actif: true, rubriques });
    const asked = initODMPayload('AUTO');
    asked.questionnaire.rubriques = [rubric('1', rubric('ACC', rubric('ACC_AUTO_R3')))] as ClaimsPathRubric[];
    // The final request must stand last: while it runs, `GetNextOdmRubric` sends nothing, and two
    // requests would be recorded instead of three.
    store.dispatch([
      new Actions.GetInitOdmRubric(asked),
      new Actions.GetNextOdmRubric(asked),
      new Actions.NavigateToNextPage(asked, 'AUTO', 'VPAUTO', 'A/1'),
    ]);
    const known = { numeroContratAssure: 'A/1', immatriculationAssure: 'HB-274-CT', nomAssure: 'ROY', conducteurs };
    // `toMatchObject` ignores additional fields but compares the length of the array, so this also
    // checks that exactly three requests were made.
    expect(sent).toMatchObject(Array(3).fill({ parcoursIndemnisation: known }));
  });

  // Replies arrive in the order 3, 2, with a failure of 1 before them. Only post 3 is told of an
  // answer, and the held counter stays 30 when 20 comes in afterwards. Beginning anew then drops
  // post 4 together with its stored payload.
  it('uses only the reply to its latest post, whatever the order of the replies', () => {
    const { calls, answer, post, held, begin } = begun();
    const [first, second, third] = [post(1), post(2), post(3)];
    calls[0].error(new Error('500'));
    answer(2, payload(30));
    answer(1, payload(20));
    expect([first, second, third, held()]).toEqual([[], [], ['answer'], 30]);

    const late = post(4);
    begin();
    answer(3, payload(40));
    expect([late, held()]).toEqual([[], undefined]);
  });

  it('keeps the page open if the first post is refused, but opens the login if a later one is', async () => {
    const { store, calls, post, url } = begun();
    vi.spyOn(storedSession, 'isValid', 'get').mockReturnValue(true);
    // Waits for the application to settle, as opening the login is asynchronous. Without this, the
    // first check of the address could pass too early.
    const refuse = async (at: number) => {
      calls[at].error(new HttpErrorResponse({ status: 401 }));
      await TestBed.inject(ApplicationRef).whenStable();
    };
    store.dispatch(new Actions.GetInitOdmRubric(payload(1))).subscribe({ error: () => undefined });
    await refuse(0);
    expect(url()).toBe('/');
    post(2);
    await refuse(1);
    expect(url()).toBe('/connexion');
  });

  // The held counter is 1, that of the payload, because the state stores it before the request
  // starts.
  it('keeps the answers of a failed post', () => {
    const { calls, post, held } = begun();
    const told = post(1);
    calls[0].error(new Error('500'));
    expect([told, held()]).toEqual([['failure'], 1]);
  });

  // The reply to the first event has the counter 10. Choosing VPAUTO again keeps 10 and ignores
  // the new payload 2, whereas VIAUTO takes its own payload, 3. The two successful events get the
  // same element but open different pages, so the choice depends on the event as well.
  it('keeps its answers if the same event is chosen again, and starts anew with another event', async () => {
    const { answer, sendEvent, held, url, message, calls, router, isLoading } = begun();
    sendEvent('VPAUTO', 1);
    answer(0, payload(10, ['QUESTIONNAIRE', 'ALLEGE']));
    await vi.waitFor(() => expect(url()).toContain('/duree-doc-necessaires?famille=AUTO&evenement=VPAUTO&contrat=A%2F1'));
    sendEvent('VPAUTO', 2);
    expect(held()).toBe(10);
    sendEvent('VIAUTO', 3);
    expect(held()).toBe(3);
    calls[2].error(new Error('500'));
    expect(message()).toBe('app.error.default.technical.message');
    sendEvent('BDGAUTO', 4);
    answer(3, payload(40, ['QUESTIONNAIRE', 'ALLEGE']));
    await vi.waitFor(() => expect(url()).toContain('/questionnaire?'));
    // Going back cancels the request.
    sendEvent('VOLAUTO', 5);
    // Imitates the browser's back button without a real history. `observed` is false once the
    // state has unsubscribed from the request.
    (router.events as Subject<unknown>).next(new NavigationStart(1, '/', 'popstate'));
    expect([calls[4].observed, isLoading()]).toEqual([false, false]);
  });

  it('keeps its answers while the customer reads that claims on another contract cannot be declared online', () => {
    const { store, answer, sendEvent, held } = begun();
    sendEvent('VPAUTO', 1);
    answer(0, payload(10));
    store.dispatch(new NavigateToClaimExitDeclarationPage('rs-not-migrated'));
    sendEvent('VPAUTO', 2);
    expect(held()).toBe(10);
  });

  // When the event is chosen again, the counter 2 means that the new payload was taken, and 10
  // that the former answers were resumed.
  it.each([
    ['VPAUTO', 'SANS_DECLA', 'OUI', true],
    ['VPAUTO', 'ETAPE_SORTIE_GENERIQUE', 'MAINTENANT', true],
    ['BDGAUTO', 'AUTO_ALG_BDG', 'OUI', true],
    ['BDGAUTO', 'AUTO_CPT_BDG', 'OUI', false],
    ['VPAUTO', 'ETAPE_SORTIE_GENERIQUE', 'FIN', false],
  ])('starts anew if the event has ended without a declaration: %s, %s, %s: %s', (event, element, value, isAnew) => {
    const { answer, sendEvent, held } = begun();
    sendEvent(event, 1);
    answer(0, payload(10, [element, value]));
    sendEvent(event, 2);
    expect(held()).toBe(isAnew ? 2 : 10);
  });

  // The cases show the precedence: the exit page wins over the partners' page, which in turn opens
  // for the family AUTO but not for MRH with the same answer.
  it.each([
    [[], 'AUTO', '/sinistres/declaration-sinistre/bien/confirmation'],
    [[['AUTO_CPT_BDG', 'OUI']], 'AUTO', '/sinistres/declaration-sinistre/bien/partenaires-bris-de-glace'],
    [[['AUTO_CPT_BDG', 'OUI']], 'MRH', '/sinistres/declaration-sinistre/bien/confirmation'],
    [
      [
        ['AUTO_CPT_BDG', 'OUI'],
        ['ETAPE_SORTIE_GENERIQUE', 'FIN'],
      ],
      'AUTO',
      '/sinistres/sortie-declaration-generique',
    ],
  ] as [[string, string][], string, string][])(
    'is sent only once, and opens the last page when the engine has accepted it: %j, %s',
    async (elements, family, address) => {
      const { store, calls, answer, post, url, message } = begun();
      const declare = () =>
        void store.dispatch(new Actions.NavigateToNextPage(payload(1, ...elements), family, 'VPAUTO', 'A/1')).subscribe();
      declare();
      declare();
      // The second `declare` and the post are both dropped while the final request runs, so there
      // is still one call.
      expect([post(9), calls.length]).toEqual([[], 1]);
      calls[0].error(new HttpErrorResponse({ status: 500 }));
      expect([message(), url()]).toEqual(['app.error.default.technical.message', '/']);
      // Neither reply is a document of the engine, so the outcome counts as unknown and the claim
      // isn't marked as declared.
      for (const wrong of [null, { message: 'OK' }]) {
        declare();
        answer(calls.length - 1, wrong);
        expect(message()).toBe('app.operation.unknown');
        // Skips the question whether to send the declaration again, which isn't tested here.
        sessionStorage.clear();
      }
      declare();
      expect(url()).toBe('/');
      // Index 3 is the fourth final request, after one failure and two unusable replies.
      answer(3, payload(2));
      await vi.waitFor(() => expect(url().split('?')[0]).toBe(address));
      declare();
      // Declaring again opens the last page from the stored outcome, without a fifth request.
      expect(calls.length).toBe(4);
      // Once the claim is declared, a page that opens again sends nothing more.
      void store.dispatch(new Actions.NavigateToNextPage(payload(3, ...elements), family, 'VPAUTO', 'A/1')).subscribe();
      expect([post(4), calls.length]).toEqual([[], 4]);
    },
  );
});
