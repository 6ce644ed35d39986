/*
 * Checks how the document exchanged with the claims engine is read and filled in: finding the
 * section being asked, storing and reading answers, and marking changed contact details. It also
 * covers the texts of suggested addresses and the table of steps. Sections are nested three deep,
 * and the active one is followed at each level. Answers are written into the document itself, so
 * the tests read them back from the same payload.
 */
import type { ClaimsPathPayload, ClaimsPathQuestion, ClaimsPathRubric } from '../api/claims-path-records';
import * as document from './claims-path';
import { CLAIMS_RUBRIC_STEPS } from './rubric-steps';

/**
 * Builds a section that is active unless told otherwise, with two questions whose identifiers
 * derive from its own, such as "a-1" and "a-2".
 */
const rubric = (idRubrique: string, rubriques: ClaimsPathRubric[] = [], actif = true): ClaimsPathRubric => ({
  idRubrique,
  actif,
  rubriques,
  questions: [{ idQuestion: `${idRubrique}-1` }, { idQuestion: `${idRubrique}-2` }] as ClaimsPathQuestion[],
});

const asking = (...rubriques: ClaimsPathRubric[]): ClaimsPathPayload => {
  const payload = document.initODMPayload('AUTO');
  payload.questionnaire.rubriques = rubriques;
  return payload;
};

describe('the document of a declaration', () => {
  // The first active section wins at each level. In the last row "1" is taken before "2", then
  // "1.1", then "b" before "c"; the index is 1 because the inactive "a" still counts.
  it.each([
    ['nothing before the first answer', asking(), undefined, -1],
    ['nothing without an active branch', asking(rubric('1', [rubric('1.1', [], false)])), undefined, -1],
    ['nothing without an active section in the branch', asking(rubric('1', [rubric('1.1', [rubric('1.1.1', [], false)])])), undefined, -1],
    [
      'the first of two active sections',
      asking(rubric('0', [], false), rubric('1', [rubric('1.1', [rubric('a', [], false), rubric('b'), rubric('c')])]), rubric('2')),
      'b',
      1,
    ],
  ])('asks %s', (_, payload, id, index) => {
    expect(document.getTargetRubric(payload)?.idRubrique).toBe(id);
    expect(document.getActiveRubricIndex(payload)).toBe(index);
  });

  // Only null, undefined and the empty text count as no answer. The number 0 is a real answer and
  // has to survive the filter.
  it.each([
    ['a text', ['a text']],
    [0, [0]],
    ['', []],
    [undefined, []],
    [
      ['a', null, 'c'],
      ['a', 'c'],
    ],
  ])('stores the answer %j as %j', (value, held) => {
    const payload = asking(rubric('1', [rubric('1.1', [rubric('a')])]));
    // Sets the flag first, so that the false expected at the end proves that storing an answer
    // resets it.
    document.setPreviousMode(payload);
    document.fillTargetRubric(payload, value, 1, true);
    const { questions, complete } = document.getTargetRubric(payload)!;
    expect(questions[1].reponsesSelectionnees).toEqual(held.map((libelle) => ({ idReponse: 'a-2', libelle })));
    expect([complete, payload.questionnaire.modePrecedent]).toEqual([true, false]);
  });

  it('reads answers in every form that the engine sends', () => {
    const answer = { idReponse: 'a', libelle: 'Oui' };
    const read = (reponsesSelectionnees: unknown) =>
      document.getSelectedResponses({ reponsesSelectionnees } as Pick<ClaimsPathQuestion, 'reponsesSelectionnees'>);
    // An answer without a text is dropped, both in a list and on its own.
    const none = { ...answer, libelle: null };
    expect([read([answer, none]), read(answer), read(none), read(null), read(undefined)]).toEqual([[answer], [answer], [], [], []]);
  });

  // The flags come from comparing with the profile, not from the flags held before. That is why
  // the last row, changed back to the profile's address, ends with false although it started with
  // true.
  it.each([
    [{}, 'a@b.example', '0639981204', false, false],
    [{}, 'new@b.example', '0639981205', true, true],
    // Corrected before the summary: kept, or changed back to what the profile has.
    [{ email: 'new@b.example', majEmail: true }, 'new@b.example', '0639981204', true, false],
    [{ email: 'new@b.example', majEmail: true }, 'a@b.example', '0639981204', false, false],
  ])('marks contact details that differ from the profile: %j, %s, %s', (held, email, phone, majEmail, majTelephone) => {
    const profile = { contactPerso: { mail: 'a@b.example', telPortable: '06 39 98 12 04' } };
    const customer = { email: 'a@b.example', phone: '0639981204', majEmail: false, majTelephone: false, quality: 'LOCATAIRE', ...held };
    expect(document.withContact(customer, { email, phone }, profile)).toEqual({ ...customer, email, phone, majEmail, majTelephone });
  });

  // Only texts that would be equal get the complement: the street by the lake is unique and stays
  // short, so "LE PORT" doesn't appear. The last place has no complement to add, yet its text is
  // unique once the other two have theirs.
  it('tells streets of the same name in the villages of a town apart', () => {
    const [town, ...villages] = [
      { ad3: '3 RUE DU LAC', ad4: 'LE PORT', codePostal: '49600', localite: 'BEAUPREAU' },
      ...['LE BOURG', 'LA CHAPELLE', ''].map((ad4) => ({ ad3: '3 RUE DE L EGLISE', ad4, codePostal: '49600', localite: 'BEAUPREAU' })),
    ];
    const names = document.getFormattedAddresList([town, ...villages]);
    expect(names).toEqual([
      '3 RUE DU LAC 49600 BEAUPREAU',
      '3 RUE DE L EGLISE LE BOURG 49600 BEAUPREAU',
      '3 RUE DE L EGLISE LA CHAPELLE 49600 BEAUPREAU',
      '3 RUE DE L EGLISE 49600 BEAUPREAU',
    ]);
    // Each text has to lead back to its own place, since the text is all that the lookup gets.
    expect(names.map((name) => document.findPlace([town, ...villages], name))).toEqual([town, ...villages]);
    // Later, the reference may only suggest the chosen village.
    expect(document.findPlace([villages[0]], names[1])).toBe(villages[0]);
  });

  it('knows the step of a section', () => {
    expect(CLAIMS_RUBRIC_STEPS.get('DDE_MRH_ALG_03')).toEqual({ stepOrder: 2, stepName: 'claims.declaration.step.third', stepCount: 4 });
  });

  it('numbers the steps of each event in the order of its sections', () => {
    const events: Record<string, number[]> = {};
    // Sorting by identifier puts the sections of an event in sequence. The key drops the trailing
    // number, so "DDE_MRH_ALG_03" is counted under "DDE_MRH_ALG of 4".
    for (const [id, { stepOrder, stepCount }] of [...CLAIMS_RUBRIC_STEPS].sort(([a], [b]) => a.localeCompare(b))) {
      (events[`${id.replace(/_?\d+$/, '')} of ${stepCount}`] ??= []).push(stepOrder);
    }
    // Sections of one event that disagreed on the number of steps would fall into two groups and
    // change this count.
    expect(Object.keys(events)).toHaveLength(10);
    for (const [event, orders] of Object.entries(events)) {
      expect(orders, event).toEqual([...orders].sort());
      // Several sections may share a step, but no step may be skipped. The last character of the
      // key is the number of steps: for 3, the slice takes 5 characters, "1,2,3".
      expect([...new Set(orders)].join(), event).toBe('1,2,3,4'.slice(0, 2 * Number(event.at(-1)) - 1));
    }
  });
});
