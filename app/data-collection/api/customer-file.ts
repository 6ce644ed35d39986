import { Read, oneOf } from 'app/core/http/in-form';

/** Refers to an entry in a code list of the back end. */
const CODE_REF = { 'code!': 'text' } as const;
export type LcbftCodeRef = Read<typeof CODE_REF>;

/** The main address or the tax address. */
export type LcbftAddressType = 'PRINCIPALE' | 'FISCALE';

/** A public office that makes a person politically exposed. */
const EXPOSED_POSITION = { fonction: CODE_REF, paysExercice: CODE_REF } as const;
export type ExposedPosition = Read<typeof EXPOSED_POSITION>;

/** The data that the law requires about a customer with savings. Dates have the format "YYYY-MM-DD". */
export const LCBFT_CUSTOMER_FILE = {
  numeroClient: 'text',
  identite: { civilite: CODE_REF, nom: 'text', prenom: 'text' },
  adresses: [{ types: [oneOf<LcbftAddressType>()], rue: 'text', codePostal: 'text', ville: 'text', pays: CODE_REF }],
  situationProfessionnelle: {
    activite: oneOf<'EN_ACTIVITE' | 'SANS_ACTIVITE' | 'RETRAITE'>(),
    /** Whether the customer is or was self-employed. */
    tns: 'flag',
    /** Codes separated by semicolons, such as "2;21;211f;". The second one is the category that the customer chooses first. */
    pcs: CODE_REF,
    codeNAF: CODE_REF,
    siret: 'text',
    raisonSociale: 'text',
    dateFinActivite: 'text',
  },
  ppe: EXPOSED_POSITION,
  prochePPE: { ...EXPOSED_POSITION, nom: 'text', prenom: 'text', lien: CODE_REF },
  /** Missing until the file is updated for the first time. */
  actualisation: { dateDerniereActualisation: 'text' },
} as const;
export type LcbftCustomerFile = Read<typeof LCBFT_CUSTOMER_FILE> & { numeroClient: string };

/** The data of an update. Null stands for an answer that is missing or wasn't asked. */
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
    /** The kinds of assets with their shares (`taux`) in percent. */
    repartition: { nature: LcbftCodeRef; taux: number }[];
    precisionAutreNature?: string | null;
    origine: LcbftCodeRef[];
    precisionAutreOrigine?: string | null;
  };
}

export const LCBFT_NOMENCLATURE = { 'elements!': [{ 'code!': 'text', 'libelle!': 'text' }] } as const;
export type LcbftNomenclature = Read<typeof LCBFT_NOMENCLATURE>;

export const LCBFT_ACTUALISATION = {
  /** The customer must update the file only if the status is "A_ACTUALISER". */
  statut: oneOf<'ACTUALISE' | 'A_ACTUALISER' | 'NON_ELIGIBLE' | 'NON_ACTUALISABLE'>(),
} as const;
export type LcbftActualisation = Read<typeof LCBFT_ACTUALISATION>;
