/*
 * Rebuilds the whole questionnaire from the posted one at each request. The chosen branch and form
 * are read first, the form's title selects a script, and the script's sections become rubrics with
 * the posted answers put back in. The customer's progress therefore lives in the posted data
 * alone.
 */
import { randomUUID } from 'node:crypto';
import type { FastForm, FastQuestion, FastRubric } from '../../app/online-forms/api/fast-records.ts';
import { FAST_BRANCH_QUESTION_ID, FAST_BRANCH_RUBRIC_ID, FAST_FORM_QUESTION_ID } from '../../app/online-forms/rules/fast-constants.ts';
import { BRANCHES, formsOf } from './catalogue.ts';
import { aboutCustomer, more, scriptOf } from './forms.ts';
import { answerOf, need, questionOf, type Answers, type Section } from './script.ts';

const questionsIn = (rubrics: FastRubric[] | null | undefined): FastQuestion[] =>
  (rubrics ?? []).flatMap(({ questions, rubriques }) => [...(questions ?? []), ...questionsIn(rubriques)]);

/** Returns the next questionnaire from the answers in the posted one. Nothing is stored between two requests. */
export function evaluate({ questionnaire }: FastForm): FastForm {
  const posted = questionsIn(questionnaire.rubriques);
  const [branch] = posted.find(({ idQuestion }) => idQuestion === FAST_BRANCH_QUESTION_ID)?.reponsesSelectionnees ?? [];
  const [form] = posted.find(({ idQuestion }) => idQuestion === FAST_FORM_QUESTION_ID)?.reponsesSelectionnees ?? [];
  const title = form?.libelle ?? '';
  const { section, limit, hasSummary } = scriptOf(title);

  // Looks up by text, whereas `questionOf` restores answers by identifier. Selections with an
  // empty label are dropped, so a blank field counts as unanswered.
  const answers: Answers = (text) =>
    (posted.find(({ libelle }) => libelle === text)?.reponsesSelectionnees ?? []).flatMap(({ libelle }) => libelle || []);
  // Inner sections extend the identifier by position: the first one in `XA01` becomes `XA01S1`.
  // Reordering sections changes these identifiers.
  const rubricOf = (idRubrique: string, { title: titre, questions = [], sections = [] }: Section): FastRubric => ({
    idRubrique,
    titre,
    questions: questions.filter(({ when }) => !when || when(answers)).map((asked) => questionOf(title, asked, answers, posted)),
    rubriques: sections.map((inner, at) => rubricOf(`${idRubrique}S${at + 1}`, inner)),
  });

  const chosen = rubricOf(FAST_BRANCH_RUBRIC_ID, { title: 'Votre demande', questions: [] });
  const choice = (idQuestion: string, libelle: string, attribut: string | null) =>
    questionOf('', need('choix_unique_liste', libelle, { idQuestion, attribut }), answers, posted);
  // The spread keeps the posted selection, then `reponses` replaces the empty list from
  // `questionOf`. Without a branch there are no forms to offer.
  chosen.questions = [
    {
      ...choice(FAST_BRANCH_QUESTION_ID, 'Votre demande concerne', 'LibelleBranche'),
      reponses: Object.entries(BRANCHES).map(([idReponse, name]) => answerOf(name, { idReponse })),
    },
    {
      ...choice(FAST_FORM_QUESTION_ID, 'Votre demande', null),
      reponses: branch ? formsOf(branch.idReponse!).map(({ title: name, heading }) => answerOf(name, { regroupement: heading })) : [],
    },
  ];
  // Until a form is chosen, the reply holds the selection page alone. For a branch `X`, the pages
  // after it are `X`, `XA01` and `R1F1P2`.
  const pages = form
    ? [
        chosen,
        rubricOf(branch.idReponse!, aboutCustomer),
        { ...rubricOf(`${branch.idReponse}A01`, section), limiteTaillePj: limit ?? null, presenceRecap: !!hasSummary },
        rubricOf('R1F1P2', more),
      ]
    : [chosen];
  const root = { titre: 'Demande en ligne', questions: [] };
  const rubriques = [{ ...root, idRubrique: 'R1', rubriques: [{ ...root, idRubrique: 'R1F1', rubriques: pages }] }];
  return { __DecisionID__: randomUUID(), questionnaire: { rubriques } };
}
