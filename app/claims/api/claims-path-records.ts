import type { CustomerAddress } from 'app/customer/api/customer-records';

/**
 * The document that the app and the claims engine exchange until a claim is declared. Members that aren't listed here go back to the engine
 * unchanged.
 */
export interface ClaimsPathPayload {
  __DecisionID__: string;
  parcoursIndemnisation: ClaimsPathInfo;
  questionnaire: ClaimsPathQuestionnaire;
}

export interface ClaimsPathQuestionnaire {
  /** Whether all questions are answered. */
  complet: boolean;
  compteurAppel: number;
  /** Whether the engine must return to the previous section. */
  modePrecedent: boolean;
  niveauAffichage: number;
  rubriques: ClaimsPathRubric[];
}

/** A section of the questionnaire. Sections are nested; the questions are on the third level. */
export interface ClaimsPathRubric {
  idRubrique: string;
  titre?: string;
  /** Whether the engine is asking questions of this section or of one inside it. */
  actif?: boolean;
  complete?: boolean;
  rubriques: ClaimsPathRubric[];
  questions: ClaimsPathQuestion[];
}

export interface ClaimsPathQuestion {
  idQuestion: string;
  /** Id of the repeatable block to which the question belongs. */
  idQParent?: string | null;
  libelle: string;
  typeReponse: string;
  attribut?: string | null;
  reponses: ClaimsPathAnswer[];
  reponsesSelectionnees?: ClaimsPathAnswer[] | ClaimsPathAnswer | null;
  reponseParDefaut?: string | null;
  infos?: string | null;
  infosBulle?: string | null;
  obligatoire?: boolean;
  iteration?: boolean;
  entite?: string | null;
  aRecapituler?: boolean;
  libelleRecap?: string | null;
  texteObservation?: string | null;
  /** Parts of the address given as the answer. */
  ad3?: string | null;
  ad4?: string | null;
  codePostal?: string | null;
  localite?: string | null;
}

export interface ClaimsPathAnswer {
  idReponse: string;
  libelle: string | number;
  infos?: string | null;
  infosBulle?: string | null;
}

/** A fact about the claim or a result of the engine, with its name and its value. */
export interface ClaimsPathElement {
  typeElement: string;
  valeurElement: string;
}

type YesNo = 'OUI' | 'NON';

export interface ClaimsPathInfo {
  elements: ClaimsPathElement[];
  garanties?: { codeGarantie?: string }[];
  /** Company, product and number of the contract. */
  ciecodc?: string | null;
  catdetx?: string | null;
  numeroContratAssure?: string;
  emailAssure?: string;
  telephoneAssure?: string;
  majEmail?: YesNo;
  majTelephone?: YesNo;
  /** "YYYY-MM-DD", like the other dates. */
  dateDuJour?: string;
  dateValidationAssure?: string;
  qualiteAssure?: string;
  locationMeuble?: string;
  locataireEnPlace?: string;
  congeDonne?: string;
  dateConge?: string;
  /** Type of the vehicle. */
  bienAssure?: string | null;
  immatriculationAssure?: string | null;
  raisonSociale?: string | null;
  nomAssure?: string | null;
  prenomAssure?: string | null;
  civiliteAssure?: string | null;
  adresseAssure?: { [Line in keyof CustomerAddress]: string | null };
  conducteurs?: ClaimDriver[];
  /** URL of the partner's site on which the customer continues. */
  urlPartenaire?: string;
}

export interface ClaimDriver {
  nom?: string | null;
  personneMorale?: boolean | string | null;
  prenom?: string | null;
  type?: string | null;
}
