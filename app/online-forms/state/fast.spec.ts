/*
 * Runs the online form state against a fake HTTP back end, from opening a form by its URL, through
 * answering, to uploading files and sending. `setUp` builds a fresh app for a test and returns
 * helpers that dispatch actions, reply to pending requests and read the held state. Replies are
 * given by hand, so the order of the calls in a test is the order of events being tested. `open`
 * has to come before `give`, as an answer without a held form is ignored. The tests check which
 * requests go out, which are cancelled and what is left in the state.
 */
import { TestBed } from '@angular/core/testing';
import { Actions as DispatchedActions, Store, ofActionDispatched } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import type { FastForm, FastQuestion } from '../api/fast-records';
import { FAST_BRANCH_QUESTION_ID, FAST_FORM_QUESTION_ID } from '../rules/fast-constants';
import * as Actions from './fast.actions';
import * as FastSelectors from './fast.selectors';
import { FastState } from './fast.state';
import { ClearFastTracking } from './fast-tracking.actions';

/**
 * Builds an unanswered text question. `more` is spread last, so it can replace any default, such
 * as the type or the empty lists of answers.
 */
const ask = (idQuestion: string, more: Partial<FastQuestion> = {}): FastQuestion => ({
  idQuestion,
  typeReponse: 'saisir_une_chaine',
  libelle: idQuestion,
  reponses: [],
  reponsesSelectionnees: [],
  ...more,
});
/**
 * Has to be found both by the "auto-moto" of the default URL and by its code, "B05", which one of
 * the tests below uses.
 */
const branch = ask(FAST_BRANCH_QUESTION_ID, { reponses: [{ idReponse: 'B05', libelle: 'Automobile' }] });
const title = ask(FAST_FORM_QUESTION_ID, { reponses: [{ idReponse: 'f1', libelle: 'Résiliation' }] });
/**
 * Each reply repeats the questions for the branch and the form, so the same form can answer all
 * three steps of opening. The questions under test go into the second inner rubric.
 */
const formOf = (...questions: FastQuestion[]): FastForm => ({
  __DecisionID__: 'd',
  questionnaire: {
    rubriques: [
      {
        idRubrique: 'R1',
        rubriques: [
          {
            idRubrique: 'R1F1',
            rubriques: [
              { idRubrique: 'R1F1P1', questions: [branch, title] },
              { idRubrique: 'B05', questions },
            ],
          },
        ],
      },
    ],
  },
});
const text = ask('text');
/**
 * `typeFichier` comes back as the `typeDocument` of each uploaded file in the request.
 */
const files = ask('files', { typeReponse: 'fichier_multiple', typeFichier: 'Facture' });

/**
 * One URL serves the branches, the forms of a branch and the evaluation of answers, so a test
 * tells these calls apart by their order alone.
 */
const RULES = 'https://oapi/oapi-ws/api/odm/v2/questionnairefastreglesJson';
const UPLOAD = 'https://oapi/oapi-ws/api/orbox/v1/upload';
const REQUEST = 'https://oapi/oapi-ws/api/eai/demande';
const REFUSAL = { status: 500, statusText: 'Error' };

function setUp() {
  const app = testApp({ states: [CustomerInfoState, FastState] });
  const store = TestBed.inject(Store);
  // Bound before the method is mocked below, so it still calls the real one. The mock would
  // otherwise call itself.
  const read = store.selectSnapshot.bind(store);
  const customer = new Map<unknown, unknown>([
    [AuthenticationState.userInfo, undefined],
    [CustomerInfoState.customerInfo, { infosGeneralesClient: { civiliteCient: '04' } }],
  ]);
  // Asks `has` instead of checking the value, because the user info is deliberately undefined:
  // `reseau` then becomes an empty text in the context sent to the rules service.
  vi.spyOn(store, 'selectSnapshot').mockImplementation((selector) => (customer.has(selector) ? customer.get(selector) : read(selector)));
  // Throws unless exactly one request to the rules service is pending, so every use also checks
  // that no step was skipped or doubled.
  const answer = (form: FastForm) => app.http.expectOne(RULES).flush(form);
  const load = (formId = 'RÉSILIATION', branchId = 'auto-moto') =>
    store.dispatch(new Actions.FormResolverLoadForm({ branchId, formId, contractId: '' }));
  const status = () => read(FastSelectors.formStatus);
  const held = () => read(FastSelectors.currentForm);
  const open = (...questions: FastQuestion[]) => {
    load();
    // The three calls fetch the branches, the forms of the branch and the form itself. Each starts
    // only after the reply to the one before.
    for (let call = 0; call < 3; call++) answer(formOf(...questions));
  };
  const give = (question: FastQuestion, value: never) => store.dispatch(new Actions.FormQuestionUpdateFormAnswer({ question, value }));
  return { ...app, answer, load, open, give, status, held };
}

describe('the form of a URL', () => {
  it('is found by its title, in capitals or not, and needs only one request the next time', () => {
    const { http, load, answer, status, held } = setUp();
    load();
    const first = http.expectOne(RULES);
    expect(first.request.body).toEqual({
      questionnaire: {},
      contexte: { canal: 'eci', reseau: '', premium: 'false', appareil: 'desktop' },
    });
    first.flush(formOf());
    answer(formOf());
    const last = http.expectOne(RULES);
    expect(last.request.body.__DecisionID__).toBe('d');
    expect(status()).toBe('loading');
    last.flush(formOf(text));
    expect([status(), held()?.title]).toEqual(['shown', 'Résiliation']);
    // The branches and the forms of the branch are held by now. If one of them were requested
    // again, the status would still be "loading" after a single reply.
    load();
    answer(formOf(text));
    expect(status()).toBe('shown');
  });

  it('has the status "notFound" or "failed" if it cannot be loaded', () => {
    const { load, answer, http, status, message } = setUp();
    load();
    // Without branches, the later steps end without a request, and the status goes from "loading"
    // to "failed" on completion. Loading the branches sets no failure text, hence no message.
    http.expectOne(RULES).flush(null, REFUSAL);
    expect([status(), message()]).toEqual(['failed', undefined]);
    load('Autre');
    answer(formOf());
    answer(formOf());
    expect(status()).toBe('notFound');
    // The branches are still held from the previous load, so an unknown branch fails at once,
    // without a request.
    load('Résiliation', 'inconnue');
    expect(status()).toBe('failed');
    load();
    http.expectOne(RULES).flush(null, REFUSAL);
    expect([status(), message()]).toEqual(['failed', 'app.error.default.technical.message']);
  });
});

describe('a late reply of the rules service', () => {
  it('is ignored after a newer answer, which is sent together with the older one', () => {
    const { open, give, http, held } = setUp();
    open(text, files);
    give(text, 'a' as never);
    const first = http.expectOne(RULES);
    // Has the ID of the file question but the default text type, so "b" is stored as a text answer
    // and not as a file.
    give(ask('files'), 'b' as never);
    expect(first.cancelled).toBe(true);
    const second = http.expectOne(RULES);
    expect(JSON.stringify(second.request.body)).toMatch(/"libelle":"a".*"libelle":"b"/);
    second.flush(formOf(text));
    // The reply replaces the whole held form, so an answer to a question that it no longer
    // contains disappears.
    expect(JSON.stringify(held()!.form)).not.toContain('"libelle":"b"');
  });

  // The last column is the expected form status: opening another form leaves it at "loading",
  // while both ways of clearing the state reset it to "none".
  it.each([
    ['the opening of another form', () => new Actions.FormResolverLoadForm({ branchId: 'B05', formId: 'f1', contractId: '2' }), 'loading'],
    ['the end of the request', () => new Actions.FormConfirmationPageClearFastState(), 'none'],
    ['a change of user', () => new ClearCustomerData(), 'none'],
  ])('is ignored after %s', (_, action, end) => {
    const { open, give, http, store, held, status } = setUp();
    open(text);
    give(text, 'a' as never);
    const answering = http.expectOne(RULES);
    store.dispatch(action());
    expect([answering.cancelled, held(), status()]).toEqual([true, undefined, end]);
  });

  it('does not open a form for the next customer', () => {
    const { load, answer, http, store, status } = setUp();
    load();
    answer(formOf());
    const [forms] = http.match(RULES);
    store.dispatch(new ClearCustomerData());
    // A cancelled request can't be flushed. If the request is still open, its late reply must not
    // lead to the third call, which would open the form.
    if (!forms.cancelled) forms.flush(formOf());
    expect([http.match(RULES), status()]).toEqual([[], 'none']);
  });

  it('leaves the answer in the form if it is a failure', () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const { open, give, http, held, message } = setUp();
    open(text);
    // Phones add a space at the end of a text.
    give(text, 'a ' as never);
    http.expectOne(RULES).flush(null, REFUSAL);
    expect(JSON.stringify(held()!.form)).toContain('"libelle":"a"');
    expect(message()).toBeUndefined();
  });
});

describe('a request', () => {
  beforeEach(() => sessionStorage.clear());

  const [one, other] = [new File(['1'], '1.pdf'), new File(['2'], '2.pdf')];

  it('is sent only once, and after a failure only uploads the missing files', async () => {
    const { open, give, answer, http, store, message, isLoading, router } = setUp();
    const outdatedAt: string[] = [];
    // Notes the page that is open whenever the list of requests is marked as outdated, which shows
    // both how often and when that happens.
    TestBed.inject(DispatchedActions)
      .pipe(ofActionDispatched(ClearFastTracking))
      .subscribe(() => outdatedAt.push(router.url));
    open(files);
    give(files, [one, other] as never);
    answer(formOf(files));
    store.dispatch(new Actions.FormPageSendForm());
    const [first, second] = http.match(UPLOAD);
    first.flush({ ref: 'r1' });
    second.flush(null, REFUSAL);
    expect([message(), isLoading(), outdatedAt]).toEqual(['fast.form.send.error', false, []]);
    // The second action arrives while the first is still uploading and must have no effect. The
    // file that got "r1" isn't uploaded again, so one upload is left.
    store.dispatch([new Actions.FormPageSendForm(), new Actions.FormPageSendForm()]);
    const again = http.match(UPLOAD);
    expect(again).toHaveLength(1);
    again[0].flush({ ref: 'r2' });
    const sent = http.expectOne(REQUEST);
    // The references keep the order in which the files were chosen, although "r2" comes from a
    // later attempt.
    expect(sent.request.body.orboxPieces).toMatchObject([
      { ref: 'r1', typeDocument: 'Facture', toDelete: true },
      { ref: 'r2', typeDocument: 'Facture' },
    ]);
    sent.flush({});
    // An open home page would load the list of requests before the back end lists this one.
    await vi.waitFor(() => expect(outdatedAt).toEqual(['/demande-en-ligne/confirmation']));
  });

  it('makes the list of requests outdated also if its answer is lost, as the message refers to that list', () => {
    const { open, http, store } = setUp();
    const outdated = vi.fn();
    TestBed.inject(DispatchedActions).pipe(ofActionDispatched(ClearFastTracking)).subscribe(outdated);
    open(text);
    store.dispatch(new Actions.FormPageSendForm());
    // A network error carries no HTTP status, so it stays unknown whether the back end received
    // the request. Sending then completes without a result, which is what marks the list as
    // outdated.
    http.expectOne(REQUEST).error(new ProgressEvent('error'));
    expect(outdated).toHaveBeenCalledOnce();
  });

  it('contains an answer that did not come in a list, and leaves a form of address without a text empty', () => {
    const { open, http, store } = setUp();
    open(ask('one', { reponsesSelectionnees: { libelle: 'a' } as never }), ask('title', { attribut: 'civilite' }));
    store.dispatch(new Actions.FormPageSendForm());
    // Index 0 holds the questions for the branch and the form, so the two questions passed to
    // `open` are at index 1.
    const [{ rubriques }] = http.expectOne(REQUEST).request.body.rubrique.rubriques;
    expect(rubriques[1].champs).toMatchObject([{ valeur: ['a'] }, { valeur: [] }]);
  });

  // In the first case the file is still held, as its question may be asked again, but it is
  // filtered out on sending. In the second, the empty choice has replaced it.
  it.each([
    ['whose question is no longer asked', [one], formOf(text)],
    ['that the customer has removed', [], formOf(files)],
  ])('is sent without files %s', (_, last, reply) => {
    const { open, give, answer, http, store } = setUp();
    open(files);
    give(files, [one] as never);
    answer(formOf(files));
    give(files, last as never);
    answer(reply);
    store.dispatch(new Actions.FormPageSendForm());
    expect(http.match(UPLOAD)).toEqual([]);
    // The request must go out even with nothing to upload: joining zero uploads emits nothing, so
    // an empty list has to stand in for the result.
    expect(http.expectOne(REQUEST).request.body.orboxPieces).toEqual([]);
  });
});
