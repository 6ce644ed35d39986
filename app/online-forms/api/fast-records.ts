import type { Read } from 'app/core/http/in-form';

/** A request's questionnaire, as the rules service builds it. What the app doesn't know goes back as it came: an empty list may be `null`. */
export interface FastForm {
  __DecisionID__?: string;
  questionnaire: { rubriques?: FastRubric[] | null };
}

/** A section, with questions and sections of its own. */
export interface FastRubric {
  idRubrique: string;
  titre?: string;
  questions?: FastQuestion[] | null;
  rubriques?: FastRubric[] | null;
  /** Size that all attachments together may have, in megabytes; stands on the section of the request itself. */
  limiteTaillePj?: number | null;
  /** The answers are shown once more before they are sent. */
  presenceRecap?: boolean;
}

export interface FastQuestion {
  idQuestion: string;
  /** Kind of answer: "saisir_une_date", "choix_unique"... */
  typeReponse: string;
  uniteReponse?: string;
  libelle: string;
  reponsesSelectionnees?: FastAnswer[] | null;
  /** The choices. */
  reponses?: FastAnswer[] | null;
  controlesReponse?: FastAnswerValidator[] | null;
  obligatoire?: boolean;
  infos?: string;
  infosBulle?: string;
  /** Type of the documents that answer the question. */
  typeFichier?: string;
  /** A paper form to download, fill in and add. */
  lienFichier?: string;
  /** What the answer means to the insurer. */
  attribut?: string | null;
}

export interface FastAnswer {
  /** A branch's code ("B05") where branches are the choices. */
  idReponse?: string;
  libelle?: string;
  infos?: string;
  infosBulle?: string;
  /** Heading under which a branch's page lists the form. */
  regroupement?: string | null;
}

export interface FastAnswerValidator {
  typeControle: string;
  valeur: string;
  messageKO: string;
}

/** What the rules service is told of the customer with every call. */
export interface FastContext {
  canal: 'eci';
  reseau: string;
  premium: 'false';
  appareil: 'desktop';
}

/** A paper form to download. */
const FAST_IVO_DOCUMENT = {
  /** As questions name it in `lienFichier`. */
  'urlFast!': 'text',
  nomDocument: 'text',
  /** Where customers get it. */
  'urlDrupal!': 'text',
} as const;
export type FastIvoDocument = Read<typeof FAST_IVO_DOCUMENT>;

export const FAST_IVO_DOCUMENTS = { 'data!': [FAST_IVO_DOCUMENT] } as const;
