import type { Choice, Facts, Question } from './document.ts';

/** What has been answered, by the question's identifier. */
export type Answers = Map<string, string[]>;

export interface ScriptedQuestion extends Question {
  /** Asked only then. */
  isAsked?: (answers: Answers) => boolean;
  /** Choices that depend on the facts. */
  choicesFrom?: (facts: Facts) => string[];
}

export interface Script {
  code: string;
  name: string;
  description: string;
  icon: string;
  /** The screens, by their identifier: it tells the app the step. */
  screens: Record<string, { title: string; questions: ScriptedQuestion[] }>;
  /** What the engine finds out from the answers of finished screens: exits, redirections and messages. A slip of the finger can be mended. */
  finds?: (answers: Answers, facts: Facts) => Record<string, string>;
  /** The form doesn't exist for this good. */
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

/** A question: kind, identifier, text, and what differs from an ordinary one. */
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

/** For `isAsked`: the question was answered with this. */
export const answered =
  (idQuestion: string, ...texts: string[]) =>
  (answers: Answers): boolean =>
    texts.some((text) => answers.get(idQuestion)?.includes(text));

/** Questions that the customer can repeat: a heading, which also names the link that adds a copy, and what belongs to it. */
export function repeatable(name: string, heading: string, link: string, questions: ScriptedQuestion[]): ScriptedQuestion[] {
  const idQParent = `CACHE_${name}_1`;
  const block = { idQParent, iteration: true, entite: `${name}_1` };
  return [
    ask('cacher', idQParent, link, { ...block, attribut: heading, libelleRecap: heading }),
    ...questions.map((question) => ({ ...question, ...block, idQuestion: `${question.idQuestion}_1` })),
  ];
}
