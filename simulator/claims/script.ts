import type { Choice, Facts, Question } from './document.ts';

/** The answers so far, by the question's identifier. */
export type Answers = Map<string, string[]>;

export interface ScriptedQuestion extends Question {
  /** Whether the question is asked; always if not set. */
  isAsked?: (answers: Answers) => boolean;
  /** Returns the choices if they depend on what is known about the claim, such as the names of the drivers. */
  choicesFrom?: (facts: Facts) => string[];
}

export interface Script {
  code: string;
  name: string;
  description: string;
  icon: string;
  /** The screens, by identifier. The app derives the step of the declaration from the identifier. */
  screens: Record<string, { title: string; questions: ScriptedQuestion[] }>;
  /**
   * Returns the results of the claims engine: exits, redirections and messages. Only finished screens count, so that the customer can still
   * correct an answer.
   */
  finds?: (answers: Answers, facts: Facts) => Record<string, string>;
  /** Whether the event has no form for the insured thing, such as a caravan. */
  isUnavailable?: (facts: Facts) => boolean;
}

const NEVER_ANSWERED = [
  'sous_titre',
  'non_modifiable',
  'lien',
  'texte_riche',
  'composant_front',
  'rechercher_carrossier',
  'rechercher_carrossier_v2',
];

type More = Partial<Omit<ScriptedQuestion, 'reponses'>> & { choices?: string[] };

export const choice = (libelle: string, idReponse = libelle): Choice => ({ idReponse, libelle, infos: null, infosBulle: null });

/** Creates a question. `more` has the fields that differ from an ordinary one. */
export const ask = (typeReponse: string, idQuestion: string, libelle: string, { choices = [], ...more }: More = {}): ScriptedQuestion => ({
  idQuestion,
  idQParent: null,
  libelle,
  typeReponse,
  attribut: null,
  reponses: choices.map((text) => choice(text)),
  reponsesSelectionnees: [],
  reponseParDefaut: null,
  infos: null,
  infosBulle: null,
  obligatoire: false,
  iteration: false,
  entite: null,
  aRecapituler: !NEVER_ANSWERED.includes(typeReponse),
  libelleRecap: libelle.replace(/ \?$/, ''),
  texteObservation: null,
  ...more,
});

export const needed = (typeReponse: string, idQuestion: string, libelle: string, more?: More): ScriptedQuestion =>
  ask(typeReponse, idQuestion, libelle, { obligatoire: true, ...more });

/** Returns a condition for `isAsked`: the question was answered with one of these texts. */
export const answered =
  (idQuestion: string, ...texts: string[]) =>
  (answers: Answers): boolean =>
    texts.some((text) => answers.get(idQuestion)?.includes(text));

/**
 * Returns questions that the customer can repeat. The first one is hidden: it has the heading of the block and the text of the link that
 * adds a copy.
 */
export function repeatable(name: string, heading: string, link: string, questions: ScriptedQuestion[]): ScriptedQuestion[] {
  const idQParent = `CACHE_${name}_1`;
  const block = { idQParent, iteration: true, entite: `${name}_1` };
  return [
    ask('cacher', idQParent, link, { ...block, attribut: heading, libelleRecap: heading }),
    ...questions.map((question) => ({ ...question, ...block, idQuestion: `${question.idQuestion}_1` })),
  ];
}
