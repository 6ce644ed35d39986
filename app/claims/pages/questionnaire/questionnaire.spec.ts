/*
 * Checks the questionnaire against a claims API and an upload service that the tests control.
 * `open` fills the store with one section, starts the questionnaire and returns helpers. A request
 * stays open until the test ends it through `reply` or `fail`, which makes late, outdated and
 * failed answers reproducible. The checks often compare how many requests were sent and which
 * answers the document or a request held. Tests that involve the page or an answer widget create
 * it beside this setup, with the same store and stubs.
 */
import { TestBed } from '@angular/core/testing';
import { NEVER, Subject, of, throwError } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import type { ClaimsPathPayload, ClaimsPathQuestion } from 'app/claims/api/claims-path-records';
import { ClaimApiService } from 'app/claims/api/claims-api.service';
import { getSelectedResponses, getTargetRubric, initODMPayload, toSelectedResponses } from 'app/claims/rules/claims-path';
import {
  GetNextOdmRubric,
  SendEventGetOdmResponseAndGoToNextStep,
  UpdateClaimDeclaration,
  UpdateDeclarationFromCustomerInfoPage,
} from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { AddressAnswerComponent } from 'app/claims/widgets/answers/address-answer.component';
import { ApprovedGarageSearchComponent } from 'app/claims/widgets/answers/approved-garage-search.component';
import { Survey } from 'app/claims/widgets/answers/asked-question';
import { ChosenFilesService } from 'app/claims/widgets/answers/chosen-files.service';
import { RichTextComponent } from 'app/claims/widgets/answers/rich-text.component';
import { AddressSuggestionService, SuggestedAddress } from 'app/core/addresses/address-suggestion.service';
import { OrboxApiService, type OrboxUpload } from 'app/core/files/orbox-api.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { ClaimSurveyFormPage } from './claim-survey-form.page';
import { ClaimQuestionnaire } from './questionnaire';

/**
 * `answer` is shorthand that `ask` turns into `reponsesSelectionnees`; the other properties go
 * into the question as they are.
 */
type Asked = Partial<ClaimsPathQuestion> & { answer?: string | string[] };

/**
 * The label is the id unless a test gives another. `more` is spread last, so it overrides the
 * defaults, even with null, and a question without `obligatoire` is optional.
 */
const ask = (typeReponse: string, idQuestion: string, { answer, ...more }: Asked = {}): ClaimsPathQuestion => ({
  ...{ idQuestion, typeReponse, libelle: idQuestion, reponses: [] },
  reponsesSelectionnees: toSelectedResponses({ idQuestion }, answer),
  ...more,
});

/**
 * Nests the section under two active parents, `R` and `F`, where `getTargetRubric` finds it.
 * `complete` starts as false, so that a test can see when a request reports the section as
 * complete.
 */
function documentWith(idRubrique: string, questions: ClaimsPathQuestion[]): ClaimsPathPayload {
  const document = initODMPayload('MRH');
  const rubric = { idRubrique, titre: idRubrique, actif: true, complete: false, questions, rubriques: [] };
  const branch = { idRubrique: 'F', actif: true, questions: [], rubriques: [rubric] };
  document.questionnaire.rubriques = [{ idRubrique: 'R', actif: true, questions: [], rubriques: [branch] }];
  return document;
}

/**
 * Maps question ids to the labels of their answers. An unanswered question gives an empty array,
 * one that is gone has no key, and `toEqual` tells these apart.
 */
const answersIn = (document: ClaimsPathPayload) =>
  Object.fromEntries(
    getTargetRubric(document)!.questions.map((question) => [
      question.idQuestion,
      getSelectedResponses(question).map(({ libelle }) => libelle),
    ]),
  );

/** Opens the questionnaire with these questions. `reply` and `fail` end the request with the given index. */
async function open(questions: ClaimsPathQuestion[]) {
  const posts: { sent: ClaimsPathPayload; reply$: Subject<ClaimsPathPayload> }[] = [];
  const getNextRubric = (sent: ClaimsPathPayload) => {
    // Clones the document, so that later changes to it can't alter the record of what this request
    // held.
    posts.push({ sent: structuredClone(sent), reply$: new Subject() });
    return posts.at(-1)!.reply$;
  };
  // One file name is refused, and other files get the same address, which is why answers below end
  // in `/1`.
  const upload = vi.fn((file: File) =>
    file.name === 'panne.pdf' ? throwError(() => new Error('500')) : of<Partial<OrboxUpload>>({ name: file.name, ref: '1', href: '/1' }),
  );
  // `Survey` resolves to the same questionnaire, so widgets created in a test act on the instance
  // that the test holds. The factory keeps the real upload service and replaces its `store` alone.
  const app = testApp({
    states: [AuthenticationState, ClaimsState, CustomerInfoState],
    environment: { assercarJsUrl: 'http://garages.example' },
    providers: [
      ClaimQuestionnaire,
      { provide: Survey, useExisting: ClaimQuestionnaire },
      { provide: ClaimApiService, useValue: { getNextRubric } },
      { provide: OrboxApiService, useFactory: () => Object.assign(new OrboxApiService(), { store: upload }) },
    ],
  });
  app.store.dispatch(new UpdateClaimDeclaration({ declaration: { product: { numero: '1' } } }));
  // Emits once and completes, as an HTTP request does. A negative index counts from the end, so -1
  // is the latest request however many there were.
  const reply = (at: number, document: ClaimsPathPayload) => {
    posts.at(at)!.reply$.next(document);
    posts.at(at)!.reply$.complete();
  };
  const document = documentWith('A', questions);
  // The first request goes through the store, not the questionnaire, so that it has been answered
  // when `start` is called.
  app.store.dispatch(new GetNextOdmRubric(document)).subscribe();
  reply(0, document);
  const page = { takeReply: vi.fn(), takeFailure: vi.fn() };
  const questionnaire = TestBed.inject(ClaimQuestionnaire);
  questionnaire.start(page);
  // Ends the request that `start` has opened. Had it opened none, this would reach the first one,
  // whose completed subject ignores further values.
  reply(-1, document);
  const control = (id: string) => questionnaire.questions().find((question) => question.id === id)!.control;
  return { ...app, questionnaire, page, posts, reply, control, upload, fail: (at: number) => posts.at(at)!.reply$.error(new Error('500')) };
}

describe('the questionnaire of a declaration', () => {
  // A row gives type, typed text, stored answer and validity. Storing and validity are separate:
  // '05/12/2099' is stored but invalid, whereas '31/02/2024' exists in no calendar and isn't
  // stored. '24:00' leaves the earlier '10:30' in place, but an empty field clears it. Decimals
  // are stored with a point, addresses in capitals without accents or apostrophes.
  it.each([
    ['saisir_une_date', '05/12/2024', ['2024-12-05'], true],
    ['saisir_une_date', '05/12', [], false],
    ['saisir_une_date', '31/02/2024', [], false],
    ['saisir_une_date', '05/12/2099', ['2099-12-05'], false],
    ['saisir_une_date', '05/12/1024', [], false],
    ['heure', '24:00', ['10:30'], false],
    ['heure', '23:59', ['23:59'], true],
    ['heure', '', [], true],
    ['saisir_un_telephone', '08 99 00 11 22', ['08 99 00 11 22'], false],
    ['saisir_un_telephone', '06 99 00 11 22', ['06 99 00 11 22'], true],
    ['email', 'a@b', ['a@b'], false],
    ['saisir_un_decimal', '1200,50', ['1200.50'], true],
    ['saisir_un_decimal', '-', [], true],
    ['saisir_une_adresse', "12 rue de l'Été", ['12 RUE DE L ETE'], true],
    ['choix_multiple', ['a', 'b'], ['a', 'b'], true],
  ])('stores the answer to a question of type %s, typed as %j, as %j; valid: %s', async (kind, typed, held, isValid) => {
    // Time questions start with an answer, so that a refused time can be told from a cleared one.
    const { questionnaire, control } = await open([ask(kind, 'q', { answer: kind === 'heure' ? '10:30' : undefined })]);
    control('q').setValue(typed);
    expect(answersIn(questionnaire.document!)['q']).toEqual(held);
    expect(questionnaire.questions()[0].isValid()).toBe(isValid);
  });

  // The French number gets its national form with blanks, the other one stays as it came. What is
  // shown is also what is sent, so the engine gets its own answer back in the customers' form.
  it.each([
    ['email', 'lea@roy.example ', 'lea@roy.example'],
    ['saisir_un_telephone', '+33639981204', '06 39 98 12 04'],
    ['saisir_un_telephone', '+32470123456', '+32470123456'],
    ['oui_non', 'OUI', 'Oui'],
  ])(
    "shows and sends the engine's answer to a question of type %s, %j, in the form that customers type: %j",
    async (kind, answer, shown) => {
      const { control, questionnaire } = await open([ask(kind, 'q', { answer })]);
      expect(control('q').value).toBe(shown);
      await questionnaire.finish();
      expect(answersIn(questionnaire.document!)).toEqual({ q: [shown] });
    },
  );

  // `where` has no offered choices, so its answer counts as none. The default 'OUI' isn't taken
  // over either, though the default 'Non' is in a later test.
  it('sends nothing when the engine names an answer that it does not offer', async () => {
    const { control, posts, questionnaire } = await open([
      ask('choix_unique', 'where', { answer: 'Là-bas', obligatoire: true }),
      ask('oui_non', 'hurt', { reponseParDefaut: 'OUI' }),
    ]);
    const count = posts.length;
    // The list of choices clears an answer that it doesn't offer.
    control('where').setValue(null);
    expect([posts.length, answersIn(questionnaire.document!)]).toEqual([count, { where: [], hurt: [] }]);
  });

  it('drops selected checkboxes that are no longer offered, and finds a choice in other capitals', async () => {
    const offer = (...texts: string[]): Asked => ({ reponses: texts.map((libelle) => ({ libelle })) as never });
    const { control, posts, reply, questionnaire } = await open([
      ask('choix_multiple', 'rooms', { answer: ['Cave', 'Salon'], ...offer('Cave', 'Salon') }),
      ask('choix_unique', 'where', { answer: 'DEDANS', ...offer('Dedans', 'Dehors') }),
    ]);
    const answers = { rooms: ['Cave', 'Salon'], where: ['Dedans'] };
    expect([control('where').value, answersIn(questionnaire.document!)]).toEqual(['Dedans', answers]);
    void questionnaire.post();
    // The reply no longer has `where` and offers one room, in capitals. 'Cave' goes, and 'Salon'
    // takes the spelling now offered.
    reply(-1, documentWith('A', [ask('choix_multiple', 'rooms', { answer: ['Cave', 'Salon'], ...offer('SALON') })]));
    expect([control('rooms').value, answersIn(questionnaire.document!)]).toEqual([['SALON'], { rooms: ['SALON'] }]);
    const count = posts.length;
    // `finish` resolves without waiting for the engine's reply, so it can be awaited here although
    // the request is still open.
    await questionnaire.finish();
    expect([posts.length, answersIn(posts.at(-1)!.sent)]).toEqual([count + 1, { rooms: ['SALON'] }]);
  });

  it('tells the engine that an answer is cleared because it is no longer offered', async () => {
    const where = (...texts: string[]): Asked => ({ reponses: texts.map((libelle) => ({ libelle })) as never });
    const { control, posts, reply, questionnaire } = await open([ask('choix_unique', 'where', where('Dedans', 'Dehors'))]);
    control('where').setValue('Dedans');
    // The reply still names 'Dedans' as the answer but offers 'Dehors' alone. The engine thus
    // holds an answer that the customer can no longer find in the list, and clearing it must cause
    // one request.
    reply(-1, documentWith('A', [ask('choix_unique', 'where', { answer: 'Dedans', ...where('Dehors') })]));
    const count = posts.length;
    control('where').setValue(null);
    expect([posts.length, answersIn(questionnaire.document!)]).toEqual([count + 1, { where: [] }]);
  });

  it('keeps what is typed during a post and uses only the reply to the latest post', async () => {
    const questions = [ask('saisir_une_chaine', 'name'), ask('oui_non', 'hurt'), ask('oui_non', 'seen')];
    const { questionnaire, control, posts, reply } = await open(questions);
    const name = control('name');
    name.setValue('Léa');
    control('hurt').setValue('Oui');
    expect(answersIn(posts.at(-1)!.sent)).toEqual({ name: ['Léa'], hurt: ['Oui'], seen: [] });
    expect(questionnaire.canContinue()).toBe(false);
    // Index of the request sent for `hurt`; the answer to `seen` opens another while this one is
    // still waiting.
    const first = posts.length - 1;
    control('seen').setValue('Non');
    name.setValue('Léa M');
    // An outdated reply without questions: if it were used, the list would be empty.
    reply(first, documentWith('A', []));
    expect(questionnaire.questions().length).toBe(3);
    // The latest reply counts. It drops `hurt`, adds `when` and still has 'Léa', but the text
    // typed since wins.
    reply(
      -1,
      documentWith('A', [
        ask('saisir_une_chaine', 'name', { answer: 'Léa' }),
        ask('oui_non', 'seen', { answer: 'Non' }),
        ask('heure', 'when'),
      ]),
    );
    expect(answersIn(questionnaire.document!)).toEqual({ name: ['Léa M'], seen: ['Non'], when: [] });
    // The control must be the same object, or the field being typed in would lose its connection
    // to the question.
    expect([control('name') === name, name.value, questionnaire.canContinue()]).toEqual([true, 'Léa M', true]);
  });

  it('can be sent again after a failure, with the current answers', async () => {
    const { questionnaire, control, page, posts, fail } = await open([ask('oui_non', 'hurt'), ask('saisir_un_nombre', 'floor')]);
    control('hurt').setValue('Oui');
    fail(-1);
    await questionnaire.finish();
    fail(-1);
    expect(page.takeFailure).toHaveBeenCalledTimes(2);
    // Typing and then leaving the field sends an intermediate request. The failed `finish` before
    // it mustn't leave the section marked complete, so `complete` is false here and true after the
    // next `finish`.
    control('floor').setValue('3');
    questionnaire.questions()[1].leave();
    const { sent } = posts.at(-1)!;
    expect([answersIn(sent), getTargetRubric(sent)!.complete]).toEqual([{ hurt: ['Oui'], floor: ['3'] }, false]);
    fail(-1);
    await questionnaire.finish();
    expect(getTargetRubric(posts.at(-1)!.sent)!.complete).toBe(true);
  });

  it('shows no error message for a failure while the customer is on another page', async () => {
    TestBed.overrideComponent(ClaimSurveyFormPage, { set: { imports: [], template: '' } });
    const questions = [ask('saisir_une_chaine', 'name')];
    const { reply, fail, message } = await open(questions);
    // The page provides a questionnaire of its own, apart from the one that `open` started; both
    // use the same stubbed API.
    const { componentInstance: page } = TestBed.createComponent(ClaimSurveyFormPage);
    reply(-1, documentWith('A', questions));
    const post = () => void page['questionnaire'].post();
    post();
    page.ionViewWillLeave();
    fail(-1);
    expect(message()).toBeUndefined();
    page.ionViewWillEnter();
    // Entering again has restarted the questionnaire. This reply gives the page a view, without
    // which the next failure would show an error in place of the questions instead of a message.
    reply(-1, documentWith('A', questions));
    post();
    fail(-1);
    expect(message()).toBe('app.error.default.technical.message');
  });

  it('sends nothing when a field is left unchanged', async () => {
    const { questionnaire, posts } = await open([ask('saisir_un_nombre', 'floor', { answer: '2' })]);
    const count = posts.length;
    questionnaire.questions()[0].leave();
    expect(posts.length).toBe(count);
  });

  it('sends a default answer to the engine only once', async () => {
    const question = ask('oui_non', 'hurt', { reponseParDefaut: 'Non' });
    const { posts, reply } = await open([question]);
    expect(answersIn(posts.at(-1)!.sent)).toEqual({ hurt: ['Non'] });
    const count = posts.length;
    // The reply has the default but still no answer. Were the default sent again each time,
    // requests and replies could go on without end.
    reply(-1, documentWith('A', [question]));
    expect(posts.length).toBe(count);
  });

  it('sends information texts without an answer and reports the flooding instructions as displayed', async () => {
    // `needed` is required but takes no input, so it mustn't block the customer. Of the two
    // questions with the answer 'x', `text` loses it and `link` keeps it. The insurer's answer
    // passes with its separators unchanged.
    const { questionnaire, posts } = await open([
      ask('non_modifiable', 'text', { answer: 'x' }),
      ask('composant_front', 'flood', { libelle: 'CONSIGNES_INONDATION' }),
      ask('lien', 'link', { answer: 'x' }),
      ask('texte_riche', 'needed', { obligatoire: true }),
      ask('choisir_un_assureur', 'insurer', { answer: '401|0088|ALPES MUTUELLE' }),
    ]);
    expect(questionnaire.canContinue()).toBe(true);
    await questionnaire.finish();
    expect(answersIn(posts.at(-1)!.sent)).toEqual({
      text: [],
      flood: ['Flooding Instructions have been displayed'],
      link: ['x'],
      needed: [],
      insurer: ['401|0088|ALPES MUTUELLE'],
    });
  });

  it('shows advice that has no title', async () => {
    // `infos` holds two pieces of advice, separated by a vertical bar. The check looks for the
    // second, so a card that stops at the first fails.
    const { questionnaire } = await open([ask('texte_riche', 'advice', { libelle: null as never, infos: 'De près|De loin' })]);
    const fixture = TestBed.createComponent(RichTextComponent);
    fixture.componentRef.setInput('asked', questionnaire.questions()[0]);
    fixture.detectChanges();
    const card = (fixture.nativeElement as HTMLElement).querySelector('lx-suggestion-card')!;
    expect(card.alert).toContain('De loin');
  });

  it('keeps the suggested addresses of the same house number until new ones come, but none after a choice or a failed search', async () => {
    const { questionnaire } = await open([ask('saisir_une_adresse', 'where')]);
    const searches: Subject<SuggestedAddress[]>[] = [];
    // `push` returns the new length, so that number less one is the index of the subject just
    // added: the first call returns 1 and yields `searches[0]`. A search thus stays open until the
    // test ends it.
    vi.spyOn(TestBed.inject(AddressSuggestionService), 'searchAddress').mockImplementation(
      () => searches[searches.push(new Subject()) - 1],
    );
    const fixture = TestBed.createComponent(AddressAnswerComponent);
    fixture.componentRef.setInput('asked', questionnaire.questions()[0]);
    fixture.detectChanges();
    const field = (fixture.nativeElement as HTMLElement).querySelector('lx-search-bar')!;
    const after = (act: () => void) => {
      act();
      fixture.detectChanges();
      return [field.productsName, questionnaire.questions()[0].isValid()];
    };
    const type = (value: string) => after(() => field.dispatchEvent(new CustomEvent('textUpdate', { detail: { value } })));
    // Answers the latest search with a single address. An empty `ad3` leaves the town alone.
    const find = (ad3: string) =>
      after(() => {
        searches.at(-1)!.next([{ ad3, codePostal: '69002', localite: 'LYON' } as SuggestedAddress]);
        searches.at(-1)!.complete();
      });
    const [first, second] = ['1 RUE DU LAC 69002 LYON', '12 RUE DU LAC 69002 LYON'];

    // The house number decides whether old suggestions stay: from '1' to '12' they go, from '12'
    // to '12 rue' they stay. Typing a suggestion in full chooses it, which empties the list and
    // makes the answer valid, and a reply after that doesn't open the list again.
    type('1');
    expect(find('1 RUE DU LAC')).toEqual([[first], false]);
    expect(type('12')).toEqual([[], false]);
    expect(find('12 RUE DU LAC')).toEqual([[second], false]);
    expect(type('12 rue')).toEqual([[second], false]);
    expect(type(second)).toEqual([[], true]);
    expect(find('12 RUE DU PORT')).toEqual([[], true]);
    type('12');
    find('12 RUE DU LAC');
    type('12 x');
    expect(after(() => searches.at(-1)!.error(new Error('500')))).toEqual([[], false]);

    // Also finds an address that was typed before its suggestion came, here a town alone, with the blank that phones add.
    expect(type('69002 lyon ')).toEqual([[], false]);
    expect(find('')).toEqual([[], true]);
    // Nothing may move until the press has ended. Touch screens send the click late, and a press that opens a context menu has none.
    const aMomentLater = async () => {
      // Lets timers that are already due run first, as a change put off by a timer would otherwise
      // go unnoticed.
      await new Promise((passed) => setTimeout(passed));
      return after(() => undefined);
    };
    for (const end of ['click', 'contextmenu']) {
      type('12');
      type('12 rue du lac 69002 lyon');
      // The typed address matches the suggestion that comes next, but the press is still on. The
      // list must stay until `click` or `contextmenu`; in the first round, `pointerup` alone
      // doesn't end the wait.
      dispatchEvent(new Event('pointerdown'));
      find('12 RUE DU LAC');
      if (end === 'click') dispatchEvent(new Event('pointerup'));
      expect(await aMomentLater()).toEqual([[second], false]);
      dispatchEvent(new Event(end));
      expect(await aMomentLater()).toEqual([[], true]);
    }
  });

  it('repeats a block of questions under a number that no other block has', async () => {
    const block = { idQParent: 'CACHE_X_1', iteration: true, entite: 'X_1', libelleRecap: 'Bien' };
    const questions = [
      ask('cacher', 'CACHE_X_1', { ...block, libelle: 'Ajouter' }),
      ask('saisir_une_chaine', 'NAME_1', { ...block, answer: 'Un vélo', obligatoire: true }),
    ];
    const { questionnaire, control, reply, posts } = await open(questions);
    const ids = () => questionnaire.questions().map(({ id }) => id);
    questionnaire.addBlock();
    questionnaire.addBlock();
    // A heading's id gets the number appended, while the fields have theirs replaced; `slice(2)`
    // skips the original block.
    expect(ids().slice(2)).toEqual(['CACHE_X_1_2', 'NAME_2', 'CACHE_X_1_3', 'NAME_3']);
    // The copy has no `obligatoire` of its own. It is needed because its original is, and its
    // empty field blocks the customer.
    expect([questionnaire.canContinue(), questionnaire.questions()[3].question.obligatoire]).toEqual([false, undefined]);
    expect(questionnaire.questions()[3]).toMatchObject({ isNeeded: true, errors: { errors: { required: {} } } });
    expect(questionnaire.questions()[3].question).toMatchObject({ idQParent: 'CACHE_X_1_2', entite: 'X_2', libelleRecap: 'Bien 2' });
    // Removes block 2, heading and field. The next block becomes 4, one above the highest number
    // left, not the free 2.
    questionnaire.removeBlock(questionnaire.questions()[2]);
    questionnaire.addBlock();
    expect(ids().slice(2)).toEqual(['CACHE_X_1_3', 'NAME_3', 'CACHE_X_1_4', 'NAME_4']);
    control('NAME_3').setValue('Un vase');
    void questionnaire.post();
    expect(answersIn(posts.at(-1)!.sent)).toMatchObject({ NAME_1: ['Un vélo'], NAME_3: ['Un vase'] });
    // Index 4 is the heading of block 4. With 3 now the highest, the next blocks are 4, 5 and 6,
    // so a number that was already sent is used again for a new block.
    questionnaire.removeBlock(questionnaire.questions()[4]);
    for (let count = 0; count < 3; count++) questionnaire.addBlock();
    control('NAME_4').setValue('Un tapis');
    // The engine echoes the newest request. Blocks and text added by the customer must survive the
    // merge, as 'Un tapis' shows.
    reply(-1, posts.at(-1)!.sent);
    expect(ids().slice(2)).toEqual([3, 4, 5, 6].flatMap((number) => [`CACHE_X_1_${number}`, `NAME_${number}`]));
    expect(answersIn(questionnaire.document!)).toMatchObject({ NAME_3: ['Un vase'], NAME_4: ['Un tapis'] });
  });

  it('does not call a section with a new block complete, not even at the next try after a failure', async () => {
    const { questionnaire, reply, fail, posts } = await open([ask('cacher', 'CACHE_X_1', { idQParent: 'CACHE_X_1', iteration: true })]);
    const isComplete = () => getTargetRubric(posts.at(-1)!.sent)!.complete;
    void questionnaire.post();
    // Makes the engine's reply report the section as complete, which the block added afterwards
    // must undo.
    getTargetRubric(posts.at(-1)!.sent)!.complete = true;
    reply(-1, posts.at(-1)!.sent);
    questionnaire.addBlock();
    void questionnaire.post();
    expect(isComplete()).toBe(false);
    fail(-1);
    // The failure is handled asynchronously, so the next try has to wait until `waiting` is
    // cleared.
    await vi.waitFor(() => expect(questionnaire.waiting()).toBeUndefined());
    void questionnaire.post();
    expect(isComplete()).toBe(false);
  });

  it('keeps the chosen files if the upload fails, and sends them with the answers', async () => {
    const { questionnaire, posts, upload, message } = await open([ask('fichier_multiple', 'photos', { libelle: 'Photos' })]);
    const files = TestBed.inject(ChosenFilesService).attachments;
    const slot = { idQuestion: 'photos', label: 'Photos', type: 0, isRequired: false };
    const pdf = (name: string) => new File(['x'], name, { type: 'application/pdf' });
    // A vertical bar separates name and address in an answer, so the one in the file name becomes
    // a blank: 'a b.pdf|/1'.
    files.add([pdf('a|b.pdf'), pdf('panne.pdf')], slot);
    const count = posts.length;
    await expect(questionnaire.finish()).rejects.toThrow();
    expect([posts.length, files.files().length]).toEqual([count, 2]);
    files.remove(files.files()[1]);
    await questionnaire.finish();
    expect(answersIn(posts.at(-1)!.sent)).toEqual({ photos: ['a b.pdf|/1'] });
    // Both calls date from the first try: the file that got through isn't uploaded again.
    expect(upload).toHaveBeenCalledTimes(2);
    files.add([new File(['x'], 'a.exe')], slot);
    // The customer continues before the file is checked. Nothing is sent until the check has ended, and nothing at all if the file is
    // refused.
    await questionnaire.finish();
    expect([posts.length, message()]).toEqual([count + 1, expect.any(String)]);
    // One file is already held, so these make six. One is refused, and five remain.
    files.add(['1', '2', '3', '4', '5'].map(pdf), slot);
    await vi.waitFor(() => expect(message()).toBe('health.request.step.uploadDocuments.error.fileMaxNumberPerType'));
    expect(files.files().length).toBe(5);
  });

  it('keeps the files that were sent before a reload, except removed ones, and uploads only those added later', async () => {
    const { questionnaire, posts, store, upload } = await open([ask('fichier_multiple', 'photos')]);
    const documentType = { idQuestion: 'photos', label: '', type: 0, isRequired: false };
    const sent = (ref: string) => ({ documentType, orboxData: { name: 'a.pdf', ref, href: `/${ref}` } as OrboxUpload });
    // The store already has two sent files, as after a reload, and they come before 'b.pdf' in the
    // answer.
    store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { event: 'DDEMRH', documents: [sent('8'), sent('9')] } }));
    const { attachments } = TestBed.inject(ChosenFilesService);
    attachments.add([new File(['x'], 'b.pdf', { type: 'application/pdf' })], documentType);
    await questionnaire.finish();
    expect(answersIn(posts.at(-1)!.sent)).toEqual({ photos: ['a.pdf|/8', 'a.pdf|/9', 'b.pdf|/1'] });
    expect(upload).toHaveBeenCalledTimes(1);
    // The same customer logs in again, removes a file and loads the page anew.
    store.dispatch(new ClearCustomerData(true));
    // Index 1 is the file with the `ref` '9'. `keep` must write the shorter list, with the new
    // upload, to the store.
    attachments.remove(attachments.files()[1]);
    questionnaire.keep();
    const held = store.selectSnapshot(ClaimsState.currentDeclaration)!.documents!;
    expect(held.map(({ orboxData }) => orboxData.ref)).toEqual(['8', '1']);
  });

  it('drops the files when another event is chosen, also those whose upload ends later', async () => {
    const { store, upload } = await open([]);
    const files = TestBed.inject(ChosenFilesService);
    const choose = (event: string) =>
      void store.dispatch(new SendEventGetOdmResponseAndGoToNextStep({}, documentWith('A', []), 'MRH', event, '1')).subscribe();
    const add = async (name: string) => {
      const slot = { idQuestion: 'photos', label: '', type: 0, isRequired: false };
      files.attachments.add([new File(['x'], name, { type: 'application/pdf' })], slot);
      await files.attachments.settled;
    };
    // Counts the files in memory and those in the stored declaration. A chosen file enters the
    // second count once `send` has uploaded it.
    const held = () => [files.attachments.files().length, store.selectSnapshot(ClaimsState.currentDeclaration)?.documents?.length];
    choose('DDEMRH');
    await add('a.pdf');
    await files.send();
    // Choosing the same event again drops nothing. 'a.pdf' is sent and 'b.pdf' merely chosen,
    // hence two files and one stored document below.
    choose('DDEMRH');
    await add('b.pdf');
    // The same customer logs in again after the session has expired.
    store.dispatch(new ClearCustomerData(true));
    expect(held()).toEqual([2, 1]);
    const sent = new Subject<{ name: string; href: string }>();
    upload.mockReturnValue(sent);
    const end = files.send();
    choose('VOLMRH');
    // Returns to the first event while the upload is open, so comparing the event's name alone
    // wouldn't show that the files belong to a declaration that was given up.
    choose('DDEMRH');
    expect(held()).toEqual([0, 0]);
    sent.next({ name: 'b.pdf', href: '/1' });
    sent.complete();
    await expect(end).rejects.toThrow();
    expect(held()).toEqual([0, 0]);
  });

  it.each<[string, (sent: Subject<{ name: string; href: string }>) => void]>([
    ['arrive', (sent) => (sent.next({ name: 'a.pdf', href: '/1' }), sent.complete())],
    ['are refused', (sent) => sent.error(new Error('500'))],
  ])('sends no answers if the customer goes back before the files %s', async (_, end) => {
    const { questionnaire, posts, upload } = await open([ask('fichier', 'photo')]);
    const sent = new Subject<{ name: string; href: string }>();
    upload.mockReturnValue(sent);
    const slot = { idQuestion: 'photo', label: '', type: 0, isRequired: false };
    TestBed.inject(ChosenFilesService).attachments.add([new File(['x'], 'a.pdf', { type: 'application/pdf' })], slot);
    const finished = questionnaire.finish();
    await vi.waitFor(() => expect(upload).toHaveBeenCalled());
    questionnaire.back();
    // Counted after `back`, which may send a request itself. `finish` resolves in both rows, even
    // when the upload is refused, as the customer has given it up.
    const count = posts.length;
    end(sent);
    await finished;
    expect(posts.length).toBe(count);
  });

  it('sends files and answers only once if the customer submits twice while a file is being read', async () => {
    const { questionnaire, posts, upload } = await open([ask('fichier', 'photo')]);
    const slot = { idQuestion: 'photo', label: '', type: 0, isRequired: false };
    TestBed.inject(ChosenFilesService).attachments.add([new File(['x'], 'a.pdf', { type: 'application/pdf' })], slot);
    const count = posts.length;
    // The second call starts before the first has read the file, so there is no open request yet
    // that could hold it back.
    await Promise.all([questionnaire.finish(), questionnaire.finish()]);
    expect([upload.mock.calls.length, posts.length]).toEqual([1, count + 1]);
  });

  it('sends nothing if the customer leaves the page while a file is being read', async () => {
    TestBed.overrideComponent(ClaimSurveyFormPage, { set: { imports: [], template: '' } });
    const questions = [ask('fichier', 'photo')];
    const { posts, reply, store, upload } = await open(questions);
    const { componentInstance: page } = TestBed.createComponent(ClaimSurveyFormPage);
    reply(-1, documentWith('A', questions));
    const slot = { idQuestion: 'photo', label: '', type: 0, isRequired: false };
    TestBed.inject(ChosenFilesService).attachments.add([new File(['x'], 'a.pdf', { type: 'application/pdf' })], slot);
    const finished = page['questionnaire'].finish();
    page.ionViewWillLeave();
    store.dispatch(new SendEventGetOdmResponseAndGoToNextStep({}, documentWith('B', []), 'MRH', 'VOLMRH', '1'));
    // Counted after the new event was chosen, so that a request sent for it isn't blamed on the
    // abandoned `finish`, which resolves without an upload.
    const count = posts.length;
    await finished;
    expect([upload.mock.calls.length, posts.length]).toEqual([0, count]);
  });

  it('clears only the answers about the garage if the customer prefers one that is not approved', async () => {
    const garage = Array.from({ length: 9 }, (_, at) => ask('reponse_garage', `${at}`, { answer: `garage ${at}` }));
    const { questionnaire, control, posts } = await open([
      ask('saisir_une_chaine', 'name'),
      ask('rechercher_carrossier_v2', 'search'),
      ...garage,
      ask('saisir_une_date', 'day'),
    ]);
    control('name').setValue('Léa');
    const fixture = TestBed.createComponent(ApprovedGarageSearchComponent);
    fixture.componentRef.setInput('asked', questionnaire.questions()[1]);
    fixture.detectChanges();
    const box = (fixture.nativeElement as HTMLElement).querySelector('lx-checkbox-rectangular-error-handling')!;
    box.dispatchEvent(new CustomEvent('onChange', { detail: true }));
    // Looks at the first, second and last of the nine garage answers: the second gets a fixed
    // text, the others are emptied.
    const { name, 0: id, 1: garageName, 8: code } = answersIn(posts.at(-1)!.sent);
    expect([name, id, garageName, code]).toEqual([['Léa'], [], ['Garage non agréé'], []]);
  });

  it('drops answers and files when the session ends', async () => {
    const { questionnaire, control, posts, store, upload } = await open([ask('fichier', 'photo'), ask('saisir_un_nombre', 'floor')]);
    const files = TestBed.inject(ChosenFilesService).attachments;
    const add = () =>
      files.add([new File(['x'], 'a.pdf', { type: 'application/pdf' })], { idQuestion: 'photo', label: '', type: 0, isRequired: false });
    // With an upload that doesn't end, a rejected `finish` can only come from the end of the
    // session.
    upload.mockReturnValue(NEVER);
    add();
    const count = posts.length;
    const end = questionnaire.finish();
    await vi.waitFor(() => expect(upload).toHaveBeenCalled());
    add();
    store.dispatch(new ClearCustomerData());
    await expect(end).rejects.toThrow();
    // Typing after the session has ended must neither send a request nor bring the declaration
    // back.
    control('floor').setValue('3');
    questionnaire.questions()[1].leave();
    expect([posts.length, files.files(), store.selectSnapshot(ClaimsState.currentDeclaration)]).toEqual([count, [], undefined]);
  });
});
