/** The document that the app and the claims engine send each other. Fields that aren't declared here are returned unchanged. */
export interface ClaimsDocument {
  parcoursIndemnisation: Facts;
  questionnaire: {
    complet: boolean;
    compteurAppel: number;
    modePrecedent: boolean;
    /** First the events, then the questions about the chosen one. */
    rubriques: Rubric[];
  };
}

export interface Facts {
  /** Facts about the claim, among them the results of the engine. */
  elements: { typeElement: string; valeurElement: string }[];
  /** The kind of vehicle. */
  bienAssure?: string;
  conducteurs?: { nom?: string | null; prenom?: string | null }[];
  urlPartenaire?: string;
  /** Whether the dwelling is let furnished: "OUI" or "NON". */
  locationMeuble?: string;
}

export interface Rubric {
  idRubrique: string;
  titre: string;
  actif: boolean;
  complete: boolean;
  rubriques: Rubric[];
  questions: Question[];
}

export interface Question {
  idQuestion: string;
  /** Identifier shared by the questions of a repeatable block. */
  idQParent: string | null;
  libelle: string;
  typeReponse: string;
  attribut: string | null;
  reponses: Choice[];
  /** A list of answers, or a single one. */
  reponsesSelectionnees: Answer[] | Answer | null;
  reponseParDefaut: string | null;
  infos: string | null;
  infosBulle: string | null;
  obligatoire: boolean;
  iteration: boolean;
  entite: string | null;
  aRecapituler: boolean;
  libelleRecap: string | null;
  texteObservation: string | null;
}

interface Answer {
  idReponse?: string;
  libelle: string;
}

export interface Choice extends Answer {
  infos: string | null;
  infosBulle: string | null;
}

export const selected = ({ reponsesSelectionnees }: Question): string[] =>
  [reponsesSelectionnees ?? []].flat().map(({ libelle }) => libelle);

export const rubric = (idRubrique: string, titre: string, rubriques: Rubric[], questions: Question[] = []): Rubric => ({
  idRubrique,
  titre,
  actif: false,
  complete: false,
  rubriques,
  questions,
});
