import { readFileSync } from 'node:fs';
import { FAST_BRANCH_ID_BY_PRODUCT_FAMILY, FAST_FORMS_BY_PRODUCT_FAMILY } from '../../app/online-forms/rules/form-tables.ts';

const texts = JSON.parse(readFileSync(new URL('../../assets/i18n/fast.fr.json', import.meta.url), 'utf8')) as Record<string, string>;

/** The branches of insurance, by their code. */
export const BRANCHES: Record<string, string> = {
  B05: 'Automobile',
  B06: 'Multirisque Habitation',
  B04: 'Santé',
  B01: 'Prévoyance individuelle',
  B02: 'Prévoyance collective',
  B03: 'Emprunteur',
  B07: 'Garantie Accident de la Vie',
  B10: 'Santé entreprise',
  B14: 'Multirisque professionnelle',
  B16: 'Protection juridique',
  B19: 'Plaisance',
  B22: 'Animaux',
  B09: 'Épargne',
  B08: 'Retraite individuelle',
  B11: 'Retraite collective',
  B15: 'Rentes',
};

const HEADINGS: Record<string, string> = {
  management: 'Mon contrat',
  guaranties: 'Mes garanties',
  recipients: 'Mes bénéficiaires',
  benefits: 'Mes prestations',
  thirdPartyCard: 'Ma carte de tiers payant',
  documents: 'Mes documents',
};

export interface OfferedForm {
  title: string;
  heading: string;
}

/** Titles of the forms for new bank details. */
export const BANK_DETAILS = /coordonnées bancaires|\bRib\b/;

const FAMILIES = Object.keys(FAST_BRANCH_ID_BY_PRODUCT_FAMILY);

/** Returns the branch of a table of forms. The table's name starts with the family; the rest are conditions for the contracts. */
const branchOf = (table: string): string | undefined => {
  const [family] = FAMILIES.filter((each) => table.startsWith(each)).sort((one, other) => other.length - one.length);
  return (FAST_BRANCH_ID_BY_PRODUCT_FAMILY as Record<string, string>)[family ?? ''];
};

/** Forms that are missing in the app's tables, as only single pages link to them. */
const MORE: [table: string, sections: object][] = [
  ['habitation', { guaranties: ['forms.habitation.name.schoolInsurance'] }],
  ['assurance-animaux-compagnie', { benefits: ['forms.pets.reimbursementRequest'] }],
];

/**
 * Returns the forms that the app's pages offer for the families of a branch. Forms with the same French title are listed only once. Every
 * branch has a form for new bank details, as the app sends customers here if they can't change them online.
 */
export function formsOf(branch: string): OfferedForm[] {
  const offered = new Map<string, string>();
  for (const [table, sections] of [...Object.entries(FAST_FORMS_BY_PRODUCT_FAMILY), ...MORE]) {
    if (branchOf(table) !== branch) continue;
    for (const [section, keys] of Object.entries(sections ?? {}) as [string, string[]][]) {
      for (const key of keys) if (!offered.has(texts[key])) offered.set(texts[key], HEADINGS[section]);
    }
  }
  if (![...offered.keys()].some((title) => BANK_DETAILS.test(title))) {
    offered.set(texts['forms.health.name.bankingInfo'], HEADINGS['management']);
  }
  return Array.from(offered, ([title, heading]) => ({ title, heading }));
}
