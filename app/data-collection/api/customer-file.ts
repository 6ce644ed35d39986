import { Read, oneOf } from 'app/core/http/in-form';

/** Points into one of the back end's code lists. */
const CODE_REF = { 'code!': 'text' } as const;
export type LcbftCodeRef = Read<typeof CODE_REF>;

/** The main address, and the one for taxes. */
export type LcbftAddressType = 'PRINCIPALE' | 'FISCALE';

/** A politically exposed position. */
const EXPOSED_POSITION = { fonction: CODE_REF, paysExercice: CODE_REF } as const;
export type ExposedPosition = Read<typeof EXPOSED_POSITION>;

/** What the law wants the insurer to know of a customer with savings. Dates are "YYYY-MM-DD" texts. */
export const LCBFT_CUSTOMER_FILE = {
  numeroClient: 'text',
  identite: { civilite: CODE_REF, nom: 'text', prenom: 'text' },
  adresses: [{ types: [oneOf<LcbftAddressType>()], rue: 'text', codePostal: 'text', ville: 'text', pays: CODE_REF }],
  situationProfessionnelle: {
    activite: oneOf<'EN_ACTIVITE' | 'SANS_ACTIVITE' | 'RETRAITE'>(),
    /** Self-employed, now or formerly. */
    tns: 'flag',
    /** Parts between semicolons; the second one is the category of the first level. */
    pcs: CODE_REF,
    codeNAF: CODE_REF,
    siret: 'text',
    raisonSociale: 'text',
    dateFinActivite: 'text',
  },
  ppe: EXPOSED_POSITION,
  prochePPE: { ...EXPOSED_POSITION, nom: 'text', prenom: 'text', lien: CODE_REF },
  /** There once the file has been updated. */
  actualisation: { dateDerniereActualisation: 'text' },
} as const;
export type LcbftCustomerFile = Read<typeof LCBFT_CUSTOMER_FILE> & { numeroClient: string };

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

export const LCBFT_NOMENCLATURE = { 'elements!': [{ 'code!': 'text', 'libelle!': 'text' }] } as const;
export type LcbftNomenclature = Read<typeof LCBFT_NOMENCLATURE>;

export const LCBFT_ACTUALISATION = {
  /** The customer must update the file only where it says "A_ACTUALISER". */
  statut: oneOf<'ACTUALISE' | 'A_ACTUALISER' | 'NON_ELIGIBLE' | 'NON_ACTUALISABLE'>(),
} as const;
export type LcbftActualisation = Read<typeof LCBFT_ACTUALISATION>;
