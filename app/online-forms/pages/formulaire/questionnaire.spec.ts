/*
 * Tests `FormQuestionnaire` together with the real `AskedFormQuestion`; only the store is
 * replaced. Each test passes a form to `take()`, changes controls as a customer would, and checks
 * the values shown and the answers that reach the store. Debounced answers are handed over by
 * timers, so most tests move a fake clock.
 */
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { NEVER, firstValueFrom, of } from 'rxjs';
import type { FastQuestion } from '../../api/fast-records';
import type { AnswerValue } from '../../rules/fast-answers';
import type { FormQuestionUpdateFormAnswer } from '../../state/fast.actions';
import type { FastCurrentForm } from '../../state/fast.selectors';
import { FormQuestionnaire } from './questionnaire';

const ask = (idQuestion: string, typeReponse: string, more: Partial<FastQuestion> = {}): FastQuestion => ({
  idQuestion,
  typeReponse,
  libelle: idQuestion,
  reponses: [],
  reponsesSelectionnees: [],
  ...more,
});
const choices = (...texts: string[]) => texts.map((libelle) => ({ idReponse: `id ${libelle}`, libelle }));

function setUp() {
  const given: [string, AnswerValue][] = [];
  // Reads the payload of an answer, so it fits no other action. The forms here have no
  // `isSummedUp`, so `FormQuestionChanged` isn't dispatched.
  const dispatch = vi.fn(({ payload: { question, value } }: FormQuestionUpdateFormAnswer) => {
    given.push([question.idQuestion, value]);
    // Completes at once, like a rules service that replies immediately.
    return of(undefined);
  });
  TestBed.configureTestingModule({ providers: [FormQuestionnaire, { provide: Store, useValue: { dispatch } }] });
  const questionnaire = TestBed.inject(FormQuestionnaire);
  const take = (questions: FastQuestion[], filesToUpload = {}) => {
    // A required question in the section that the questionnaire must leave out. If it were shown,
    // the test that lists the names of the controls would find 'hidden'.
    const hidden = { idRubrique: 'R1F1P1', questions: [ask('hidden', 'vide', { obligatoire: true })] };
    // The questions sit one level down, so they are found only if subsections are searched too.
    const rubriques = [{ idRubrique: 'R1', questions: [], rubriques: [hidden, { idRubrique: 'B05', questions }] }];
    questionnaire.take({ form: { questionnaire: { rubriques } }, filesToUpload } as unknown as FastCurrentForm, 30);
  };
  const control = (id: string) => questionnaire.form.controls[id];
  return { questionnaire, take, control, given, dispatch };
}

describe('the questions on the page', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it('keep the typed text when the form changes, and show new values of answers that cannot be edited', () => {
    const { take, control, given } = setUp();
    const text = ask('text', 'saisir_une_chaine');
    take([text, ask('told', 'non_modifiable', { reponsesSelectionnees: [{ libelle: 'Mme' }] })]);
    const typed = control('text');
    typed.setValue('b');
    // The typed text isn't sent yet, so it wins over the empty answer in this form. The control of
    // 'told' is disabled, so it takes the new value.
    take([
      { ...text, obligatoire: true },
      ask('told', 'non_modifiable', { reponsesSelectionnees: [{ libelle: 'MME' }] }),
      ask('new', 'email'),
    ]);
    expect([control('text') === typed, typed.value, control('told').value]).toEqual([true, 'b', 'MME']);
    // Typed answers wait for the debounce: nothing may be sent after 999 ms, and the answer must
    // be there one millisecond later.
    vi.advanceTimersByTime(999);
    expect(given).toEqual([]);
    vi.advanceTimersByTime(1);
    expect(given).toEqual([['text', 'b']]);
    // The second form made the question required, so the empty answer is invalid and is held back.
    typed.setValue('');
    vi.runAllTimers();
    expect(given).toHaveLength(1);
  });

  it('show an answer that the rules service has changed, but not one that is only spelt differently', () => {
    const { take, control, given } = setUp();
    // In the last row, 'OUI' is neither of the two words that the field offers, so it can't be
    // shown and the field stays empty.
    const kinds: [kind: string, typed: string, answered: string, shown: string][] = [
      ['choix_unique', 'Le 10', 'Le 5', 'Le 5'],
      ['choix_unique', '', 'LE 5', 'Le 5'],
      ['saisir_une_chaine', 'dupont ', 'DUPONT', 'dupont '],
      ['saisir_une_date', '01/02/2027', '2027-02-01', '01/02/2027'],
      ['saisir_un_nombre', '1000', '1 000', '1000'],
      ['saisir_un_nombre', '12,0', '12', '12,0'],
      ['vrai_faux', 'Vrai', 'true', 'Vrai'],
      ['oui_non', '', 'OUI', 'oui'],
      ['vrai_faux', '', 'OUI', ''],
    ];
    const asked = kinds.map(([kind], at) => ask(String(at), kind, { reponses: choices('Le 5', 'Le 10') }));
    take(asked);
    kinds.forEach(([, typed], at) => control(String(at)).setValue(typed));
    // Hands over the typed answers first. An unsent answer would be kept in any case, and the
    // comparison with the reply wouldn't be tested.
    vi.runAllTimers();
    given.length = 0;
    take(asked.map((question, at) => ({ ...question, reponsesSelectionnees: choices(kinds[at][2]) })));
    vi.runAllTimers();
    expect(kinds.map((_, at) => control(String(at)).value)).toEqual(kinds.map(([, , , shown]) => shown));
    // Values taken over from the rules service must not be sent back to it as new answers.
    expect(given).toEqual([]);
  });

  it('drop a choice that is no longer offered, and keep the answer when a list resets its value', () => {
    const { take, control, given } = setUp();
    const one = ask('one', 'choix_unique', { reponses: choices('a', 'b'), reponsesSelectionnees: choices('b') });
    const many = ask('many', 'choix_multiple', { reponses: choices('a', 'b'), reponsesSelectionnees: choices('a', 'b') });
    take([one, many]);
    expect([control('one').value, control('many').value]).toEqual(['b', ['id a', 'id b']]);
    // Acts like a list that resets its value: the control must go back to 'b' by itself.
    control('one').setValue(null as never);
    expect(control('one').value).toBe('b');
    // The answers still name 'b', which is no longer offered. Unlike a value taken over from the
    // service, the shortened answer is a change that the service doesn't know, so it must be sent.
    take([
      { ...one, reponses: choices('a') },
      { ...many, reponses: choices('a') },
    ]);
    vi.runAllTimers();
    expect(given).toEqual([
      ['one', ''],
      ['many', ['id a']],
    ]);
    // The list refuses a missing choice each time.
    const refuse = vi.fn(() => control('one').setValue(null as never, { emitModelToViewChange: false }));
    control('one').registerOnChange(refuse);
    // The control restores its value without calling the registered callback. Otherwise, `refuse`
    // would run again for each restored value, without end.
    refuse();
    expect(refuse).toHaveBeenCalledOnce();
  });

  it('are removed together with their answer, and get their files back when they are asked again', () => {
    const { questionnaire, take, control, given } = setUp();
    const text = ask('text', 'saisir_une_chaine', { obligatoire: true });
    take([text, ask('notice', 'vide', { obligatoire: true })]);
    expect(questionnaire.form.invalid).toBe(true);
    control('text').setValue('a');
    // The notice is required too, but its control is disabled, so it doesn't count for the
    // validity of the form.
    expect(questionnaire.form.valid).toBe(true);
    const file = new File(['1'], '1.pdf');
    // The text question goes while its answer 'a' still waits for the debounce, so that answer is
    // dropped. The question for files has no answer in this form, so the stored file is handed
    // over again.
    take([ask('files', 'fichier', { obligatoire: true })], { files: { files: [file] } });
    expect(Object.keys(questionnaire.form.controls)).toEqual(['files']);
    vi.runAllTimers();
    expect(given).toEqual([['files', [file]]]);
    // An empty list is invalid for a required question but is still handed over, or the removed
    // file would be sent.
    control('files').setValue([]);
    vi.runAllTimers();
    expect(given.at(-1)).toEqual(['files', []]);
  });

  it('are settled when the last answer was handed over and the rules service has replied', async () => {
    // The end of this test waits for a real `setTimeout`, which the fake clock would hold back.
    vi.useRealTimers();
    const { questionnaire, take, control, given, dispatch } = setUp();
    take([ask('text', 'grand_texte')]);
    control('text').setValue('a');
    await firstValueFrom(questionnaire.settle(), { defaultValue: undefined });
    expect(given).toEqual([['text', 'a']]);
    // From here on, the service doesn't reply, so `settle()` must not complete.
    dispatch.mockReturnValue(NEVER);
    control('text').setValue('b');
    let isSettled = false;
    questionnaire.settle().subscribe({ complete: () => (isSettled = true) });
    // Lets the promises in `settle()` resolve first. Without this wait, the check would pass
    // before the answer was even handed over.
    await new Promise((resolve) => setTimeout(resolve));
    expect(isSettled).toBe(false);
  });
});
