/*
 * Expands a contract in short to a full record: the family's entry gives titles, codes and
 * channel, fixed defaults follow, and the contract's own members win over both.
 */
import { families } from './families.ts';

/**
 * A union of the groups' types. A plain keyof on it would give only the keys that all groups
 * share, so Family takes the keys group by group.
 */
type Families = (typeof families)[keyof typeof families];
/** A product family's code. */
export type Family = Families extends infer Group ? (Group extends unknown ? keyof Group : never) : never;

/** A contract in short: what its family doesn't tell. Any member of the full record may stand beside. */
export interface ContractInShort {
  famille: Family;
  numero: string;
  /** DDMMYYYY */
  dateEffet: string;
  /** Euros a year. */
  cotisation?: number;
  [member: string]: unknown;
}

const GROUPS = Object.entries(families).flatMap(([bloc, group]) =>
  Object.entries(group as Record<string, readonly [string, string, string, string]>).map(([famille, product]) => ({
    bloc,
    famille,
    product,
  })),
);

export const FAMILIES = GROUPS.map(({ famille }) => famille as Family);

/** The contract as the global view holds it. */
export function contract({ famille, ...contract }: ContractInShort) {
  // A family missing from the table would throw here; the Family type prevents that at compile
  // time.
  const { bloc, product } = GROUPS.find((group) => group.famille === famille)!;
  const [title, name, codes, channel] = product;
  const [systemeOrigine, codeCie, csd, contractType] = codes.split('/');
  // The due date is month before day: 15092018 gives 0915.
  const [, day, month] = /^(..)(..)/.exec(contract.dateEffet)!;
  // The contract is spread last and shallowly, so its own categorieFamille replaces the whole
  // default.
  return {
    actif: true,
    systemeOrigine: systemeOrigine!,
    codeCie,
    codePtf: '001',
    csd,
    codeProduit: csd,
    contractType,
    dateResiliation: null,
    dateEcheancePrincipale: `${month}${day}`,
    periodicite: 'MENSUEL',
    jourPrelevement: 5,
    modePaiement: 'PRELEVEMENT',
    cotisation: null,
    enDelegationPrestation: false,
    enDelegationFraisMedicaux: false,
    libelle1Contrat: title,
    libelle2Contrat: name,
    libelle3Contrat: `Contrat ${contract.numero}`,
    categorieFamille: {
      bloc,
      familleProduit: famille,
      libelleProduitTranscode: name,
      dematFiliere: channel,
      sphere: bloc === 'Mon activité' ? 'PRO' : 'PERSO',
    },
    listSinistre: [],
    ...contract,
  };
}
