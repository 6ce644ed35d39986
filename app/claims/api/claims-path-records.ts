import type { CustomerAddress } from 'app/customer/api/customer-records';

/**
 * What the decision engine and the app send each other until a claim is declared. The app knows only these members:
 * all others go back as they came.
 */
export interface ClaimsPathPayload {
  __DecisionID__: string;
  parcoursIndemnisation: ClaimsPathInfo;
  questionnaire: ClaimsPathQuestionnaire;
}

export interface ClaimsPathQuestionnaire {
  /** Nothing is left to ask. */
  complet: boolean;
  compteurAppel: number;
  /** Asks for the section before. */
  modePrecedent: boolean;
  niveauAffichage: number;
  rubriques: ClaimsPathRubric[];
}

/** A section; the questions stand on the third level. */
export interface ClaimsPathRubric {
  idRubrique: string;
  titre?: string;
  /** The engine asks this branch. */
  actif?: boolean;
  complete?: boolean;
  rubriques: ClaimsPathRubric[];
  questions: ClaimsPathQuestion[];
}

export interface ClaimsPathQuestion {
  idQuestion: string;
  /** Shared by the questions of a block that can be repeated. */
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
  /** The place of an address. */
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

/** What the engine has found out. */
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
  /** Kind of the vehicle. */
  bienAssure?: string | null;
  immatriculationAssure?: string | null;
  raisonSociale?: string | null;
  nomAssure?: string | null;
  prenomAssure?: string | null;
  civiliteAssure?: string | null;
  adresseAssure?: { [Line in keyof CustomerAddress]: string | null };
  conducteurs?: ClaimDriver[];
  /** Where the customer goes on. */
  urlPartenaire?: string;
}

export interface ClaimDriver {
  nom?: string | null;
  personneMorale?: boolean | string | null;
  prenom?: string | null;
  type?: string | null;
}
