/*
 * Tests the simulated claims engine directly, without opening a page. The tests start from a
 * document made by `declaration()`, put answers into it and look at the document that the engine
 * returns, which is the input of the next step. One test walks through the scripts of three
 * families, and the others cover dependent questions, going back and early exits.
 */
import { expect, test } from '@playwright/test';
import { type ClaimsDocument, selected } from '../simulator/claims/document.ts';
import { answerTo } from '../simulator/claims/engine.ts';
import { homeEvents } from '../simulator/claims/home-events.ts';
import { motorEvents } from '../simulator/claims/motor-events.ts';
import { otherEvents } from '../simulator/claims/other-events.ts';
import { choose, declaration, screen, submit } from './declarations.ts';

/**
 * Makes an object of the list, such as `{ SANS_DECLA: 'OUI' }`. If a type occurred twice, the last
 * value would win.
 */
const elements = ({ parcoursIndemnisation }: ClaimsDocument) =>
  Object.fromEntries(parcoursIndemnisation.elements.map(({ typeElement, valeurElement }) => [typeElement, valeurElement]));

test('every declaration reaches its end with all required answers', () => {
  for (const [family, events] of Object.entries({ MRH: homeEvents, AUTO: motorEvents, AUTRE: otherEvents })) {
    // Events without screens have nothing to walk through and are left out.
    for (const { name, screens } of events.filter(({ screens }) => Object.keys(screens).length)) {
      let document = declaration(family, name, { conducteurs: [{ prenom: 'Camille', nom: 'Aubertin' }] });
      for (const id of Object.keys(screens)) {
        // The screens have to come in the order in which the script lists them. The name tells
        // which event has failed.
        expect(screen(document).idRubrique, name).toBe(id);
        document = submit(document);
      }
      expect(document.questionnaire.complet, name).toBe(true);
      const answered = document.questionnaire.rubriques[1].rubriques[0].rubriques.flatMap(({ questions }) => questions);
      // Compares the questions themselves and not their number, so a failure shows which required
      // answer is missing.
      expect(
        answered.filter((question) => question.obligatoire && !selected(question).length),
        name,
      ).toEqual([]);
    }
  }
});

test('an answer adds the questions that depend on it, and a missing answer keeps the customer on the page', () => {
  let document = declaration('MRH', 'Dégât des eaux');
  const { questions } = screen(document);
  choose(
    questions.find(({ idQuestion }) => idQuestion === 'DDE_ORIGINE')!,
    'Une inondation',
  );
  // The section isn't marked as complete yet, so the engine only updates its questions.
  document = answerTo(document);
  expect(screen(document).questions.map(({ idQuestion }) => idQuestion)).toContain('DDE_CONSIGNES');
  // Now the customer wants to go on, but required answers are missing, so the same screen has to
  // come back.
  screen(document).complete = true;
  expect(screen(answerTo(document)).idRubrique).toBe('DDE_MRH_ALG_01');
});

test('going back keeps the answers and the added blocks', () => {
  let document = submit(declaration('MRH', 'Vol ou vandalisme'));
  document = submit(document);
  const shown = screen(document);
  // Imitates a second block: a copy of the question with its own ids ending in _2, which isn't in
  // the engine's script.
  const copy = { ...shown.questions[1], idQuestion: 'VOL_OBJET_NOM_2', idQParent: 'CACHE_VOL_OBJET_1_2', iteration: false };
  shown.questions.push(copy);
  document = submit(document, { VOL_OBJET_NOM_2: 'Un vélo' });
  // With this flag the engine goes back to the previous screen instead of on to the next.
  document.questionnaire.modePrecedent = true;
  const back = screen(answerTo(document));
  expect(back.idRubrique).toBe('VOL_MRH_ALG_03');
  // The copy was added at the end and has to be there still, with its answer.
  expect(selected(back.questions.at(-1)!)).toEqual(['Un vélo']);
});

test.describe('the engine ends a declaration early', () => {
  // In order: title, family, event, answers, facts about the claim, and the elements expected in
  // the result.
  const exits: [string, string, string, Record<string, string>, object, Record<string, string>][] = [
    ['without a declaration', 'MRH', 'Dégât des eaux', { DDE_DOMMAGES: 'Non' }, {}, { SANS_DECLA: 'OUI' }],
    ['at once', 'MRH', 'Vol ou vandalisme', { VOL_LIEU: 'Hors de chez moi' }, {}, { ETAPE_SORTIE_GENERIQUE: 'MAINTENANT' }],
    ['for the green card', 'AUTO', 'Bris de glace', {}, { bienAssure: 'vehiculeQuatreRoues' }, { AUTO_ALG_BDG: 'OUI' }],
  ];
  for (const [what, family, event, answers, facts, expected] of exits) {
    test(what, () => expect(elements(submit(declaration(family, event, facts), answers))).toMatchObject(expected));
  }
});
