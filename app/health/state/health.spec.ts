/*
 * Tests the health feature through a store: actions are dispatched, then the state, the address
 * and the calls to the mocked back end are checked. The first group covers the loading of
 * payments, the second the sending of a request from its first step to the confirmation. Single
 * tests follow for the guard and the navigation of the steps, the order of recipients and the
 * files of cards. `start` and `ask` set up the groups. The mocks `insured`, `professionals` and
 * `post` are shared within a group and reset before each test.
 */
import { TestBed } from '@angular/core/testing';
import { type CanActivateFn, type Navigation, Router, convertToParamMap } from '@angular/router';
import { Actions as DispatchedActions, ofActionDispatched } from '@ngxs/store';
import { EMPTY, NEVER, Observable, Subject, firstValueFrom, of, throwError } from 'rxjs';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { OrboxApiService } from 'app/core/files/orbox-api.service';
import { inForm } from 'app/core/http/in-form';
import { EaiApiService } from 'app/core/requests/eai-api.service';
import type { EaiRequest } from 'app/core/requests/eai-request';
import { formatSocialSecurityNumber } from 'app/core/formats/string-utils';
import { VISION_CLIENT } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ClearFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import { testApp } from 'app/testing/test-app';
import { CardFilesService } from '../api/card-files.service';
import { HealthApiService } from '../api/health-api.service';
import type { ReimbursementsAnswer } from '../api/health-records';
import { routes } from '../health.routes';
import { orderRecipients } from '../rules/health-helper';
import { ReimbursementType } from '../rules/health-codes';
import * as Actions from './health.actions';
import { HealthNavigateState } from './health-navigate.state';
import { HealthState } from './health.state';

/**
 * The payments all have the same date, so sorting by date keeps the order in which they are held,
 * and the tests can rely on it. By default a payment goes to the insured.
 */
const payment = (identifiant: string, typeDestinataireRemboursement = 'Assuré') => ({
  identifiant,
  montant: 10,
  dateCreation: '01062024',
  typeDestinataireRemboursement,
});

describe('HealthState', () => {
  const insured = vi.fn<() => Observable<ReimbursementsAnswer>>();
  const professionals = vi.fn<(number: string, from: unknown, to: unknown) => Observable<ReimbursementsAnswer>>();

  // `held` reads the state when it is called, so it can be used before and after an answer comes
  // in.
  function start() {
    const api = { getInsuredReimbursements: insured, getThirdPartyReimbursements: professionals };
    const { store } = testApp({ states: [HealthState], providers: [{ provide: HealthApiService, useValue: api }] });
    return { store, held: (number: string) => store.selectSnapshot(HealthState.reimbursementByContractNumber(number)) };
  }

  beforeEach(() => {
    // One answer holds both payments to the insured, 1 and 2.
    insured.mockReset().mockReturnValue(of({ reglements: ['1', '2'].map((id) => payment(id)) }));
    // Payments to professionals are requested by period, and each of these requests gets payment 3
    // unless a test queues another answer.
    professionals.mockReset().mockReturnValue(of({ reglements: [payment('3', 'Tiers')] }));
  });
  // Runs after a failed test too, so a faked clock can't leak into the next one.
  afterEach(() => vi.useRealTimers());

  it('requests the payments of two years without gap or overlap, also at the end of a month', () => {
    // Month 7 is August, so the date is 31 August 2024. Six months before it there is no 31st, and
    // a plain subtraction of months would slip into March. Just `Date` is faked; timers go on as
    // usual.
    vi.useFakeTimers({ now: new Date(2024, 7, 31, 12), toFake: ['Date'] });
    start().store.dispatch(new Actions.FetchReimbursements('A/1'));
    // Each period begins on the first day of a month and ends on the last day of the sixth. The
    // ends in February show both lengths: 29 days in 2024 and 28 in 2023.
    expect(professionals.mock.calls.map((call) => call.map(String))).toEqual([
      ['A/1', '01/03/2024', '31/08/2024'],
      ['A/1', '01/09/2023', '29/02/2024'],
      ['A/1', '01/03/2023', '31/08/2023'],
      ['A/1', '01/09/2022', '28/02/2023'],
    ]);
  });

  it('shows the latest payments to the insured, and requests payments again only if some are missing', () => {
    const { store, held } = start();
    // Just the first request for professionals fails; later ones get the default answer. One
    // failure is enough to set `isAnyAPICallKO`.
    professionals.mockReturnValueOnce(throwError(() => new Error('Refused')));
    store.dispatch(new Actions.FetchReimbursements('B'));
    expect(held('B')).toMatchObject({ isAnyAPICallKO: true, isLoading: false });
    // The first B loads again because a part was missing, the second B finds complete payments and
    // does nothing, and A is new. Together with the fetch above, that makes three calls.
    for (const number of ['B', 'B', 'A']) store.dispatch(new Actions.FetchReimbursements(number));
    expect(insured).toHaveBeenCalledTimes(3);
    expect(held('B')).toMatchObject({ isAnyAPICallKO: false, isLoading: false });
    const shown = store.selectSnapshot(HealthState.reimbursements);
    // Four payments went to the insured: B1, B2, A1 and A2. Their dates are equal, so B stays
    // first because it was stored first, and the limit of three cuts off A2. Payment 3 went to a
    // professional and is left out.
    expect(shown.map(({ contractNumber, reglements }) => contractNumber + reglements.identifiant)).toEqual(['B1', 'B2', 'A1']);
  });

  it('uses a shorter timeout once a request has timed out, and shows the payments that have arrived', () => {
    vi.useFakeTimers();
    // Three of the four requests for professionals never answer, and the fourth one brings payment
    // 3.
    for (let call = 0; call < 3; call++) professionals.mockReturnValueOnce(NEVER);
    const { store, held } = start();
    store.dispatch(new Actions.FetchReimbursements('A'));
    // By then loading has to be over, although three requests are still silent.
    vi.advanceTimersByTime(80_000);
    const reglements = [{ identifiant: '1' }, { identifiant: '2' }, { identifiant: '3' }];
    expect(held('A')).toMatchObject({ reglements, isAnyAPICallKO: true, isLoading: false });
  });

  it('drops answers that arrive after the logout', () => {
    // A Subject lets the test give the answer after the logout.
    const late = new Subject<ReimbursementsAnswer>();
    insured.mockReturnValue(late);
    const { store, held } = start();
    store.dispatch(new Actions.FetchReimbursements('A'));
    store.dispatch(new ClearCustomerData());
    late.next({ reglements: [payment('1')] });
    // Without the `takeUntil` in the handler, the late answer would put the payments back into the
    // state that has just been cleared.
    expect(held('A')).toBeUndefined();
  });
});

describe('a request for a reimbursement', () => {
  // Accepts each file and returns its name with a fixed reference, unless a test queues a refusal.
  const upload = vi.fn((file: File) => of({ name: file.name, ref: 'r1' }));
  const post = vi.fn<(request: EaiRequest) => Observable<unknown>>();
  const contractNumber = '0042/17 A';

  // Plays a request through in the order of its pages, from the start to the sending. The start
  // has to come first, because it replaces the whole request.
  async function ask(type: ReimbursementType, documents: number[]) {
    // The only recipient is the insured, with the number 285. The treated person chosen below is
    // somebody else, so a test can tell from where the number was taken.
    const api = { getRecipients: () => of({ ayantDroits: [{ lienFamilial: 'ADHERENT', numeroSecuriteSociale: '285' }] }) };
    const { router, store } = testApp({
      states: [HealthState, CustomerInfoState],
      providers: [
        { provide: HealthApiService, useValue: api },
        { provide: OrboxApiService, useValue: { upload } },
        { provide: EaiApiService, useValue: { request: post } },
      ],
    });
    // Some e-mail addresses are stored with a trailing space.
    const visionClient = inForm(VISION_CLIENT)({ clientReferent: { contactPerso: { mail: 'lou@courriel.example ' } } });
    // Puts the profile straight into the state and keeps the other slices as they are.
    store.reset({ ...store.snapshot(), customer_info: { visionClient } });
    // Notes the address at each `ClearFastTracking`, which shows whether the page had already
    // changed by then.
    const outdatedAt: string[] = [];
    TestBed.inject(DispatchedActions)
      .pipe(ofActionDispatched(ClearFastTracking))
      .subscribe(() => outdatedAt.push(router.url));
    const files = documents.map((documentType) => ({ documentType, document: new File(['%PDF'], `${documentType}.pdf`) }));
    store.dispatch(new Actions.StartNewReimbursement({ contractNumber }));
    store.dispatch(
      new Actions.UpdateReimbursementStep1({ reimbursement: { recipient: { identifiantTQR: '1', nom: 'AUBERTIN', prenom: 'Lou' } } }),
    );
    store.dispatch(new Actions.UpdateReimbursementStep2({ reimbursement: { type } }));
    store.dispatch(new Actions.UpdateReimbursementStep3({ reimbursement: { documents: files } }));
    // `firstValueFrom` rejects if the Observable completes without a value; the default value
    // prevents that.
    await firstValueFrom(store.dispatch(new Actions.SendReimbursement()), { defaultValue: undefined });
    return { router, store, outdatedAt };
  }
  // Looks for a block by its id inside the first group of the posted request and returns the first
  // value of each field by its label. An unknown block gives an empty object.
  const answersOf = (block: string) =>
    Object.fromEntries(
      (post.mock.calls[0][0].rubrique.rubriques?.[0].rubriques?.find(({ id }) => id === block)?.champs ?? []).map((field) => [
        field.libelle,
        field.valeur[0],
      ]),
    );

  beforeEach(() => post.mockReset().mockReturnValue(of({})));

  it('contains the insured, the treated person and the documents, and leads to the confirmation', async () => {
    // Two documents have the same type, 2, and both have to be sent, in the given order.
    const { router, outdatedAt } = await ask(ReimbursementType.Dental, [2, 2, 6]);
    expect(post.mock.calls[0][0].orboxPieces?.map(({ typeDocument }) => typeDocument)).toEqual([
      'Feuille de soin et facture',
      'Feuille de soin et facture',
      'Décompte du régime obligatoire',
    ]);
    // The profile holds this address with a space at its end, which must be gone in the request.
    expect(post.mock.calls[0][0].client.mail).toBe('lou@courriel.example');
    // 285 belongs to the insured, although another person was treated.
    expect(answersOf('B04')["Numéro d'identification au régime obligatoire (Sécurité Sociale,...)"]).toBe('285');
    expect(answersOf('B04A85')).toMatchObject({
      "Numéro d'adhérent (mentionné sur la carte tiers payant)": contractNumber,
      'Nom du bénéficiaire si concerné': 'AUBERTIN',
      'Avez-vous la télétransmission ?': 'fast.form.answer.yes',
    });
    // The slash and the space of the contract number are encoded, so the number remains one
    // segment of the path.
    expect(router.url).toBe('/sante/demande-remboursement/0042%2F17%20A/etape-4');
    // An open home page would load the list of requests before the back end lists this one.
    expect(outdatedAt).toEqual([router.url]);
  });

  // The columns are the case, the types of the documents and the expected number of posts. The
  // request itself is posted in the last case alone, since a missing or refused document stops it
  // earlier.
  it.each([
    ['it has no documents', [], 0],
    ['one of its documents is refused', [2, 0], 0],
    ['it is refused', [2], 1],
  ])('stays unchanged on its page if %s', async (_, documents, posts) => {
    // Just the case with two documents gets a refused upload, and just for the first call.
    if (documents.length === 2) upload.mockReturnValueOnce(throwError(() => new Error('Too large')));
    post.mockReturnValue(throwError(() => new Error('Refused')));
    const { router, store } = await ask(ReimbursementType.General, documents);
    expect(post).toHaveBeenCalledTimes(posts);
    expect(router.url).toBe('/');
    // The documents are still held, so the customer can send the request again without adding them
    // anew.
    expect(store.selectSnapshot(HealthState.currentReimbursementRequest).documents).toHaveLength(documents.length);
  });
});

it('opens the second step of a request even if the surname of the treated person is unknown, but not by the history of another request', () => {
  const { store } = testApp({
    states: [HealthState, CustomerInfoState],
    providers: [{ provide: HealthApiService, useValue: { getRecipients: () => EMPTY } }],
  });
  // The recipient has no `nom`, and the guard has to accept that.
  store.dispatch([
    new Actions.StartNewReimbursement({ contractNumber: '1' }),
    new Actions.UpdateReimbursementStep1({ reimbursement: { recipient: { identifiantTQR: '1', prenom: 'Lou' } } }),
  ]);
  // The guard is taken from the route table itself, so the test also covers that the step is
  // connected to it.
  const [guard] = routes[0].children!.find(({ path }) => path === 'etape-2')!.canActivate as CanActivateFn[];
  // A minimal route with what the guard needs: the contract number on one of the route's
  // ancestors.
  const route = { pathFromRoot: [{ paramMap: convertToParamMap({ contractNumber: '1' }) }] };
  const isOpen = () => TestBed.runInInjectionContext(() => guard(route as never, {} as never)) === true;
  expect(isOpen()).toBe(true);
  // `popstate` stands for the browser's back and forward buttons. The history entry doesn't name a
  // request yet, so it can't be matched with the current one.
  vi.spyOn(TestBed.inject(Router), 'currentNavigation').mockReturnValue({ trigger: 'popstate' } as Navigation);
  expect(isOpen()).toBe(false);
  // The entry now carries the identifier of the current request, and the same navigation is
  // accepted.
  history.replaceState({ healthRequest: store.selectSnapshot(HealthState.currentReimbursementRequest).id }, '');
  expect(isOpen()).toBe(true);
});

it.each([
  [Actions.NavigateFromReimbursementStep1ToStep2, 'demande-remboursement'],
  [Actions.NavigateFromQuotationStep1ToStep2, 'demande-devis'],
])('%o leads to the second step of its own request', async (Next, request) => {
  // `HealthState` isn't registered, so the navigation has to work without it.
  const { router, store } = testApp({ states: [HealthNavigateState] });
  await firstValueFrom(store.dispatch(new Next('0042/17 A')), { defaultValue: undefined });
  expect(router.url).toBe(`/sante/${request}/0042%2F17%20A/etape-2`);
});

it('puts the insured first, and groups the digits of a social security number', () => {
  // The identifiers repeat the family links, in an order that differs from the expected one in
  // each place.
  const links = ['ENFANT', 'ASCENDANT', 'ADHERENT', 'CONJOINT'].map((lienFamilial) => ({ identifiantTQR: lienFamilial, lienFamilial }));
  expect(orderRecipients(links).map(({ lienFamilial }) => lienFamilial)).toEqual(['ADHERENT', 'CONJOINT', 'ENFANT', 'ASCENDANT']);
  // Fifteen digits are grouped as 1, 2, 2, 2, 3, 3 and 2. The fourteen digits below come back
  // unchanged.
  expect(formatSocialSecurityNumber('285047512345678')).toBe('2 85 04 75 123 456 78');
  expect(formatSocialSecurityNumber('28504751234567')).toBe('28504751234567');
});

it('keeps the file of each card for health professionals, even if other cards have none', async () => {
  const saveStringData = (data: string) => Promise.resolve(`file:${data}`);
  const { http } = testApp({ providers: [{ provide: FileUtilsService, useValue: { saveStringData } }] });
  const files = firstValueFrom(TestBed.inject(CardFilesService).getThirdPartyCardsPDF());
  // The second entry is null itself, while the first has null as its data. Both must leave a gap
  // in the result, because a file is found by the index of its card: the third card has index 2.
  http.expectOne(() => true).flush({ resultat: { datas: [{ data: null }, null, { data: 'third' }] } });
  expect(await files).toEqual(['', '', 'file:third']);
});
