/** Points into one of the back end's code lists. */
export interface LcbftCodeRef {
  code: string;
}

/** What the law wants the insurer to know of a customer with savings. Dates are "YYYY-MM-DD" texts. */
export interface LcbftCustomerFile {
  numeroClient: string;
  identite?: { civilite?: LcbftCodeRef; nom?: string; prenom?: string };
  adresses?: { types?: LcbftAddressType[]; rue?: string; codePostal?: string; ville?: string; pays?: LcbftCodeRef }[];
  situationProfessionnelle?: {
    activite?: 'EN_ACTIVITE' | 'SANS_ACTIVITE' | 'RETRAITE';
    /** Self-employed, now or formerly. */
    tns?: boolean;
    /** Parts between semicolons; the second one is the category of the first level. */
    pcs?: LcbftCodeRef;
    codeNAF?: LcbftCodeRef;
    siret?: string;
    raisonSociale?: string;
    dateFinActivite?: string;
  };
  ppe?: ExposedPosition;
  prochePPE?: ExposedPosition & { nom?: string; prenom?: string; lien?: LcbftCodeRef };
  /** There once the file has been updated. */
  actualisation?: { dateDerniereActualisation?: string };
}

/** The main address, and the one for taxes. */
export type LcbftAddressType = 'PRINCIPALE' | 'FISCALE';

/** A politically exposed position. */
export interface ExposedPosition {
  fonction?: LcbftCodeRef;
  paysExercice?: LcbftCodeRef;
}

/** What an update sends: null says that the customer left the answer empty. */
export interface LcbftCustomerFileUpdate {
  numeroClient: string;
  situationProfessionnelle: {
    tns: boolean;
    codeNAF?: LcbftCodeRef;
    pcs: LcbftCodeRef;
    siret: string | null;
    raisonSociale: string | null;
    dateFinActivite?: string;
    trancheRevenusFoyer: LcbftCodeRef;
    precisionRevenusFoyer?: number;
  };
  ppe?: ExposedPosition;
  prochePPE?: LcbftCustomerFile['prochePPE'];
  patrimoine: {
    trancheEstimationFoyer: LcbftCodeRef;
    precisionEstimationFoyer?: number;
    /** Shares in percent. */
    repartition: { nature: LcbftCodeRef; taux: number }[];
    precisionAutreNature?: string | null;
    origine: LcbftCodeRef[];
    precisionAutreOrigine?: string | null;
  };
}

export interface LcbftNomenclature {
  elements: { code: string; libelle: string }[];
}

export interface LcbftActualisation {
  /** The customer must update the file only where it says "A_ACTUALISER". */
  statut: 'ACTUALISE' | 'A_ACTUALISER' | 'NON_ELIGIBLE' | 'NON_ACTUALISABLE';
}
