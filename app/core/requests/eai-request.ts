import type { OrboxUpload } from '../files/orbox-api.service';

/** A customer's finished request: who asks, about which contract, and the questions with their answers. */
export interface EaiRequest {
  /** Files that were uploaded before the request. */
  orboxPieces?: (OrboxUpload & { typeDocument?: string; toDelete?: true })[];
  client: EaiClient;
  intermediaire: EaiIntermediary;
  options: { odm: true; recapitulatif: { generation: true } };
  codeOrigine: 'eci';
  type: 'FAST';
  rubrique: EaiRubric;
}

export interface EaiClient {
  nom?: string | null;
  prenom?: string | null;
  mail?: string | null;
  tel?: string | null;
  /** Number of the contract, or of the object that `typeReference` names. */
  reference?: string;
  typeReference?: string;
  codeProduit?: string | null;
  codeSystemeOrigine?: string | null;
  /** "DDMMYYYY" */
  dateNaissance?: string | null;
  civilite?: string | null;
  raisonSociale?: string | null;
  idRce?: string | null;
}

export interface EaiIntermediary {
  nom?: string | null;
  prenom?: string | null;
  /** Name of the sales network. */
  reseau?: string | null;
  mail?: string | null;
  tel?: string | null;
  codeCompagnie?: string | null;
  codePortefeuille?: string | null;
}

export interface EaiRubric {
  id: string;
  libelle?: string;
  rubriques?: EaiRubric[];
  champs?: EaiField[];
}

export interface EaiField {
  id?: string;
  /** The question as the back office reads it. */
  libelle: string;
  /** Kind of answer: "saisir_une_date", "choix_unique_liste"... */
  type: string;
  obligatoire: boolean;
  /** A single answer is a list with one entry. */
  valeur: (string | null)[];
  /** Key of the field for the front end. */
  cle?: string | null;
  /** Kind of document, for files. */
  sousType?: string;
}
