/*
 * Decides which of the PDF forms and guides shipped with the app go with a contract. A table pairs
 * each document with alternative sets of conditions and, where needed, a product family that is
 * ruled out. `staticDocumentsOf` reduces the contract to the same members as the conditions, keeps
 * the rows of which at least one set fits, and hands back title key and path without the
 * conditions. The order of the table is kept, and several rows can fit one contract.
 */
import type { Contract } from 'app/customer/api/customer-records';
import { familyOf } from './contract-helper';
import { productCode } from './matches-product';

/** Conditions that a contract must meet. A missing member matches any value. */
interface Criteria {
  codeCie?: string;
  systemeOrigine?: string;
  /**
   * Compared with the result of `productCode`, not directly with a member of the contract.
   */
  csd?: string;
  familleProduit?: string;
}

/** A form or guide that comes with the app. */
export interface StaticDocument {
  /** Translation key of the title. */
  name: string;
  /** File name under "assets/documents/static/". */
  path: string;
}

/**
 * One fitting entry of `eligibleContracts` is enough, but a match with `excludedFamily` overrules
 * them all.
 */
type Row = StaticDocument & { eligibleContracts: Criteria[]; excludedFamily?: string };

const companies = (...codes: string[]): Criteria[] => codes.map((codeCie) => ({ codeCie }));
/**
 * Arguments left out stay in the object as undefined members, which `fits` skips: `product('60',
 * '04')` accepts any `csd`.
 */
const product = (codeCie: string, systemeOrigine?: string, csd?: string): Criteria => ({ codeCie, systemeOrigine, csd });

const BOATS: Criteria[] = [{ familleProduit: 'plaisance' }, { familleProduit: 'plaisance-pro' }];
const PETS = ['2462', '2463', '2464', '2465', '2466', '2467'].map((csd) => product('01', '10', csd));
const LUMBERA = [product('60', '02', '154'), product('32', '02', '154')];
const KRD = [product('67', '11', '870')];
const SOLVANE = [product('67', '11', '316')];
const FORMER_EMPLOYEES_AND_SELF_EMPLOYED = [product('60', '08', '460')];
const BRISA = [product('01', '10', '643')];

/**
 * The table calls this while the module loads, so it has to be declared above the table. The name
 * 'SeaReport' becomes the key "documents.static.SeaReport", and ".pdf" is added to the path.
 */
const row = (name: string, path: string, eligibleContracts: Criteria[], excludedFamily?: string): Row => ({
  name: `documents.static.${name}`,
  path: `${path}.pdf`,
  eligibleContracts,
  excludedFamily,
});

/** The documents in the order in which they are offered. */
export const STATIC_LOCAL_CONTRACT_DOCUMENTS: readonly Row[] = [
  row('DirectDebitMandate', 'Mandat Prelevement Cie 01 76', companies('01', '76')),
  row('DirectDebitMandate', 'Mandat Prelevement Cie 57 81', companies('57', '81')),
  row('DirectDebitMandate', 'Mandat Prelevement Cie 59', companies('59')),
  row('DirectDebitMandate', 'Mandat Prelevement Cie 60 31 67', companies('60', '30', '31', '32', '67'), 'retraite-collective'),
  row('PaymentSlip', 'demande_versement', [product('60', '02', '121'), product('60', '02', '162')]),
  row('PaymentSlip', 'demande_versement_KRD', KRD),
  row('PaymentSlip', 'demande_versement_lumbera', LUMBERA),
  row('ScheduledPaymentSlip', 'demande_versements_programmes_lumbera', LUMBERA),
  row('ArbitrationRequest', 'demande_arbitrage', [product('60', undefined, '121'), product('60', undefined, '162')]),
  row('ArbitrationRequest', 'demande_arbitrage_lumbera', LUMBERA),
  row('ArbitrationRequest', 'demande_arbitrage_KRD', KRD),
  row('DeathDeclarationForm', 'Formulaire de déclaration de deces', PETS),
  row('CareSheet', 'Feuille de soins', PETS),
  row('BoatersGuide', 'GAM123GU2A-guide du plaisancier 2017-14', BOATS),
  row('SeaReport', 'Plaisance-rapport-de-mer', BOATS),
  row('EnglishSeaReport', 'GW9S15A', BOATS),
  row('AmicableReport', 'Plaisance-constat-amiable', BOATS),
  row('HealthEducationalSheet', 'Fiche_pedagogique_100_sante', [
    ...SOLVANE,
    product('01', '10', '683'),
    product('10', '10', '683'),
    product('60', '04'),
    product('67', '04'),
    ...FORMER_EMPLOYEES_AND_SELF_EMPLOYED,
  ]),
  ...examples(SOLVANE, [
    ['2020SolvaneSubscriptionBeforeSeptember2012', 'SOLVANE avant septembre 2012'],
    ['2020SolvaneSubscriptionAfterSeptember2012', 'SOLVANE après septembre 2012'],
    ['For2020SolvaneSeniors', 'SOLVANE SENIORS'],
  ]),
  ...examples(FORMER_EMPLOYEES_AND_SELF_EMPLOYED, [
    ['2020OrvantisCalmora', 'Orvantis Calmora'],
    ['2020LiberalProfessionPlan', 'Plan Profession Libérale'],
    ['2020MajorityManagerPlan', 'Plan Gérant Majoritaire'],
    ['2020QuorelHealth', 'Quorel Santé'],
  ]),
  ...examples(BRISA, [
    ['2020BrisaHealthSeniors', 'BRISA SENIORS'],
    ['2020BrisaHealth', 'BRISA'],
  ]),
  ...examples([product('01', '10', '683')], [['2020Health', 'La Santé']]),
];

/**
 * Makes one row per pair, all with the same conditions. Being a function declaration, it is
 * hoisted and can be called by the table above it.
 */
function examples(eligibleContracts: Criteria[], products: [string, string][]): Row[] {
  return products.map(([name, title]) =>
    row(`ExamplesOfReimbursement${name}`, `Exemples de remboursement 2020 ${title}`, eligibleContracts),
  );
}

export function staticDocumentsOf(contract: Contract): StaticDocument[] {
  const { codeCie, systemeOrigine } = contract;
  const has: Criteria = { codeCie, systemeOrigine, csd: productCode(contract), familleProduit: familyOf(contract) };
  // `Object.entries` also lists members that are undefined. Without the check for them,
  // `product('60', undefined, '121')` would demand a contract that has no `systemeOrigine`.
  const fits = (criteria: Criteria) =>
    Object.entries(criteria).every(([member, wanted]) => wanted === undefined || has[member as keyof Criteria] === wanted);
  // A contract with company 60, system 02 and product code 154 gets the mandate for company 60 and
  // the three documents under `LUMBERA`. In the family "retraite-collective" it loses the mandate
  // and keeps the others.
  return STATIC_LOCAL_CONTRACT_DOCUMENTS.filter(
    ({ eligibleContracts, excludedFamily }) => excludedFamily !== has.familleProduit && eligibleContracts.some(fits),
  ).map(({ name, path }) => ({ name, path }));
}
