import type { Read } from 'app/core/http/in-form';

/** The questionnaire of a request, built by the rules service. The app sends unknown fields back unchanged. An empty list may be `null`. */
export interface FastForm {
  __DecisionID__?: string;
  questionnaire: { rubriques?: FastRubric[] | null };
}

/** A section with questions and subsections. */
export interface FastRubric {
  idRubrique: string;
  titre?: string;
  questions?: FastQuestion[] | null;
  rubriques?: FastRubric[] | null;
  /** Maximum size of all attachments together, in megabytes. Only set on the section with the questions of the chosen form. */
  limiteTaillePj?: number | null;
  /** Whether a summary of the answers is shown before they are sent. */
  presenceRecap?: boolean;
}

export interface FastQuestion {
  idQuestion: string;
  /** Kind of answer: "saisir_une_date", "choix_unique"... */
  typeReponse: string;
  uniteReponse?: string;
  libelle: string;
  reponsesSelectionnees?: FastAnswer[] | null;
  /** The answers from which the customer can choose. */
  reponses?: FastAnswer[] | null;
  controlesReponse?: FastAnswerValidator[] | null;
  obligatoire?: boolean;
  infos?: string;
  infosBulle?: string;
  /** Document type of the uploaded files. */
  typeFichier?: string;
  /** The `urlFast` of the paper form that the customer has to download, fill in and upload. */
  lienFichier?: string;
  /** What the answer means to the insurer, such as "email". */
  attribut?: string | null;
}

export interface FastAnswer {
  /** ID of the answer. In the question that asks for the branch of insurance, this is the branch's code, such as "B05". */
  idReponse?: string;
  libelle?: string;
  infos?: string;
  infosBulle?: string;
  /** Heading under which a form is listed, if the answer stands for a form. */
  regroupement?: string | null;
}

export interface FastAnswerValidator {
  typeControle: string;
  valeur: string;
  messageKO: string;
}

/** Sent to the rules service with every questionnaire. */
export interface FastContext {
  canal: 'eci';
  reseau: string;
  premium: 'false';
  appareil: 'desktop';
}

/** A paper form to download. */
const FAST_IVO_DOCUMENT = {
  /** The value of `lienFichier` in the questions that need the paper form. */
  'urlFast!': 'text',
  nomDocument: 'text',
  /** URL of the download. */
  'urlDrupal!': 'text',
} as const;
export type FastIvoDocument = Read<typeof FAST_IVO_DOCUMENT>;

export const FAST_IVO_DOCUMENTS = { 'data!': [FAST_IVO_DOCUMENT] } as const;
