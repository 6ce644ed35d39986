import type { ContractClaim, ProductCategory } from '../../app/customer/api/customer-records.ts';
import type { Sent } from '../http/answer.ts';
import { families } from './families.ts';

type Groups = typeof families;
export type Family = { [Heading in keyof Groups]: keyof Groups[Heading] }[keyof Groups];

/** A contract without the fields that follow from its family. Any other field of the full record may be added. */
export interface ContractInShort {
  famille: Family;
  numero: string;
  /** DDMMYYYY */
  dateEffet: string;
  /** Premium in euros per year. */
  cotisation?: number;
  /** Plate and make of a vehicle. */
  listPrecisionContrat?: string[];
  listSinistre?: Sent<ContractClaim>[];
  [member: string]: unknown;
}

type Product = readonly [title: string, name: string, codes: string, channel: ProductCategory['dematFiliere']];

const products = Object.entries(families).flatMap(([bloc, group]) =>
  Object.entries(group).map(([famille, product]) => ({ famille: famille as Family, bloc, product: product as Product })),
);

/** Returns a day ("DDMM") of last year as the end of a contract: customers see ended contracts for two years. */
export const lastYear = (day: string): string => `${day}${new Date().getFullYear() - 1}`;

export const everyFamily = products.map(({ famille }) => famille);

/** Returns a contract number without spaces and slashes. The number may be URL-encoded, even twice. */
export const plain = (number: string): string => decodeURIComponent(decodeURIComponent(number)).replace(/[\s/]/g, '');

/** Returns the full record of a contract, as in the global view. */
export function contract({ famille, ...contract }: ContractInShort) {
  const { bloc, product } = products.find((candidate) => candidate.famille === famille)!;
  const [title, name, codes, channel] = product;
  const [systemeOrigine = '', codeCie, csd, contractType] = codes.split('/');
  const [, day, month] = /^(..)(..)/.exec(contract.dateEffet)!;
  return {
    actif: true,
    systemeOrigine,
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
      sphere: (bloc === 'Mon activité' ? 'PRO' : 'PERSO') as ProductCategory['sphere'],
    },
    listSinistre: [] as Sent<ContractClaim>[],
    ...contract,
  };
}

/** Returns the short record of a contract, with its premium and its dates. */
export function summary(inShort: ContractInShort) {
  const { numero, codeProduit, systemeOrigine, codeCie, codePtf, cotisation, modePaiement, dateEffet, dateEcheancePrincipale } =
    contract(inShort);
  return {
    contract: { numero, codeProduit, systemeOrigine, codeCie, codePtf },
    montantCotisationTTC: cotisation ?? 0,
    modePaiement,
    dateEffet,
    dateEcheance: dateEcheancePrincipale,
  };
}
