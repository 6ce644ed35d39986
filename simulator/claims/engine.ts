/*
 * Plays the claims questionnaire: from a posted document it works out the next one, with the
 * screen to show and the results so far. The product type selects a list of events, and the label
 * chosen on the first screen selects the script. `goOn` then merges the script's questions with
 * the posted answers and moves forward, back or not at all. All progress travels in the document
 * itself, so the flags and answers posted back decide where the customer is.
 */
import { type ClaimsDocument, type Facts, type Question, type Rubric, rubric, selected } from './document.ts';
import { homeEvents } from './home-events.ts';
import { motorEvents } from './motor-events.ts';
import { legalEvents, otherEvents } from './other-events.ts';
import { type Answers, ask, choice, needed, type Script, type ScriptedQuestion } from './script.ts';

const EVENTS: Record<string, Script[]> = { MRH: homeEvents, AUTO: motorEvents, JURIDIC: legalEvents };

const EVENT_QUESTION = 'ID_EVENEMENT';

/** Elements that the claims engine writes anew in each reply. All others are returned unchanged. */
const FOUND =
  /^(QUESTIONNAIRE|SANS_DECLA|ETAPE_SORTIE_GENERIQUE|PARAMS_SORTIE_GENERIQUE.*|COMPOSANT_FUSEE|AUTO_(ALG|CPT)_BDG|urlPartenaire)$/;

/** Returns the questions of the first screen, which ask what has happened. */
const eventQuestions = (events: Script[]): ScriptedQuestion[] => [
  {
    ...needed('choix_unique', EVENT_QUESTION, 'Quel est le type de sinistre ?', { aRecapituler: false }),
    reponses: events.map(({ code, name, description, icon }) => ({ ...choice(name, code), infos: description, infosBulle: icon })),
  },
  ask('non_modifiable', 'EVENEMENT_AUTRE', 'Vous ne trouvez pas votre situation ?'),
  ask('lien', 'EVENEMENT_CONTACT', 'Contactez le service indemnisation'),
];

/**
 * Copies aren't in the script, so they would be lost if they weren't picked out of the posted
 * questions. A scripted question must not pass this test, or it would be listed twice.
 */
const isCopy = ({ idQParent, iteration }: Question): boolean => !iteration && !!idQParent?.startsWith('CACHE_');

/** Returns the questions that apply now, with their posted answers, and the copies of repeatable blocks added by the customer. */
function questionsOf(scripted: ScriptedQuestion[], posted: Question[], answers: Answers, facts: Facts): Question[] {
  const asked = scripted.filter(({ isAsked }) => !isAsked || isAsked(answers));
  // Posted fields win over scripted ones, which keeps the answers. The choices are the exception:
  // they are always taken from the script or computed from the current facts.
  return [
    ...asked.map(({ isAsked: _, choicesFrom, ...question }) => ({
      ...question,
      ...posted.find(({ idQuestion }) => idQuestion === question.idQuestion),
      reponses: choicesFrom ? choicesFrom(facts).map((text) => choice(text)) : question.reponses,
    })),
    ...posted.filter(isCopy),
  ];
}

const isMissing = (question: Question): boolean => question.obligatoire && !selected(question).some(Boolean);

/**
 * Finds the screen to show now and marks it as active. Returns all screens of the chosen event; `isComplete` tells whether all are
 * finished, and `settled` holds the answers of the finished ones.
 */
function goOn(script: Script, posted: Rubric[], { complet, modePrecedent }: ClaimsDocument['questionnaire'], facts: Facts) {
  const answersIn = (rubrics: Rubric[]): Answers =>
    new Map(rubrics.flatMap(({ questions }) => questions.map((question) => [question.idQuestion, selected(question)])));
  const answers = answersIn(posted);
  const screens = Object.entries(script.screens).map(([id, { title, questions }]) => {
    const known = posted.find(({ idRubrique }) => idRubrique === id);
    return { ...rubric(id, title, []), ...known, questions: questionsOf(questions, known?.questions ?? [], answers, facts) };
  });
  // No screen is active just after the event was chosen; `findIndex` then gives -1, which becomes
  // 0, the first screen.
  const held = Math.max(
    0,
    screens.findIndex(({ actif }) => actif),
  );
  const isDone = screens[held].complete && !screens[held].questions.some(isMissing);
  // With five screens and the third one held (2), going back gives 1 and finishing gives 3.
  // Finishing the last gives 5, the number of screens, so all is complete. Going back from there
  // stays on the last screen, which is still the active one.
  const next = modePrecedent ? (complet ? held : Math.max(0, held - 1)) : isDone ? held + 1 : held;
  const isComplete = next === screens.length;
  const shown = isComplete ? held : next;
  screens.forEach((screen, index) => {
    screen.actif = index === shown;
    if (screen.actif) screen.complete = isComplete;
  });
  // Takes the screens before the next one only, so going back also withdraws the results that
  // rested on later answers.
  return { screens, isComplete, settled: answersIn(screens.slice(0, next)) };
}

/** Returns the next document. It only depends on the posted one, as the engine stores nothing. */
export function answerTo(posted: ClaimsDocument): ClaimsDocument {
  // The copy matters because a script's `finds` may write to the facts.
  const document = structuredClone(posted);
  const { questionnaire, parcoursIndemnisation: facts } = document;
  const family = facts.elements.find(({ typeElement }) => typeElement === 'TYPEPRODUIT')?.valeurElement ?? '';
  const events = EVENTS[family] ?? otherEvents;
  const [first, second] = questionnaire.rubriques;

  const asked = first?.rubriques[0]?.rubriques[0]?.questions ?? [];
  const question = asked.find(({ idQuestion }) => idQuestion === EVENT_QUESTION);
  const script = question && events.find(({ name }) => selected(question).includes(name));
  const eventScreen = rubric('R1F1G1', 'Évènement', [], questionsOf(eventQuestions(events), asked, new Map(), facts));
  const eventPart = rubric('R1', 'Évènement', [rubric('R1F1', 'Évènement', [eventScreen])]);
  for (const part of [eventPart, eventPart.rubriques[0], eventScreen]) Object.assign(part, { actif: !script, complete: !!script });
  Object.assign(questionnaire, { compteurAppel: questionnaire.compteurAppel + 1, rubriques: [eventPart] });

  let found: Record<string, string> = {};
  // An event without screens, or one unavailable for these facts, is complete at once. The event
  // screen stays active and no second part is added.
  if (script && (!Object.keys(script.screens).length || script.isUnavailable?.(facts))) {
    for (const part of [eventPart, eventPart.rubriques[0], eventScreen]) part.actif = true;
    questionnaire.complet = true;
  } else if (script) {
    const { screens, isComplete, settled } = goOn(script, second?.rubriques[0]?.rubriques ?? [], questionnaire, facts);
    const branch = { ...rubric('R2F1', script.name, screens), actif: true };
    questionnaire.rubriques.push({ ...rubric('R2', 'Déclaration', [branch]), actif: true });
    questionnaire.complet = isComplete;
    found = { QUESTIONNAIRE: facts.locationMeuble === 'OUI' ? 'COMPLET' : 'ALLEGE', ...script.finds?.(settled, facts) };
  }
  // Old results are removed before the new ones are added. A name returned by `finds` must
  // therefore match `FOUND`, or each reply would add it once more.
  facts.elements = [
    ...facts.elements.filter(({ typeElement }) => !FOUND.test(typeElement)),
    ...Object.entries(found).map(([typeElement, valeurElement]) => ({ typeElement, valeurElement })),
  ];
  return document;
}
