/*
 * Turns the records of a retirement contract into lines with a label and a value: savings,
 * pensions, terms, payments and the details of each fund. Labels are translation keys, while
 * values are finished texts. A missing value becomes undefined, and except for the pensions its
 * line stays in the list, so the code that shows the lines has to deal with empty ones.
 * Explanations are passed on as callbacks that receive a topic. Nothing is stored between calls.
 */
import { euro, twoDecimals } from 'app/core/formats/amounts';
import type { Translator } from 'app/core/i18n/translator';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import type {
  RetirementGeneralContractDetails,
  RetirementPensionProjection,
  RetirementSavingsDistribution,
  RetirementSupport,
} from '../api/retirement-records';
import { EXIT_OPTION_WITHOUT_ANNUITY_COMMITMENT } from './contract-codes';
import type { FundShare } from './fund-shares';
import { sideBySide } from './side-by-side';

/** Topics that are explained when the customer clicks on a line of the contract. */
export type RetirementTopic = 'transferValue' | 'plannedRetirementDate' | 'exitRate' | 'beneficiaryClause';

/**
 * This and the next two texts are compared exactly with what the back end sends, including accents
 * and capitals. Another spelling would count as a different option, clause or payment mode.
 */
const EXIT_OPTION_WITH_ANNUITY_COMMITMENT = 'Avec engagement de sortie en rente';
const STANDARD_CLAUSE = 'Clause standard';
const DIRECT_DEBIT = 'Prélèvement';

/**
 * Treats 0 like a missing amount, so neither is shown. Negative amounts are kept, which matters
 * for losses of a fund.
 */
const euros = (amount: number | null | undefined): string | undefined => (amount ? euro(amount) : undefined);
/**
 * Skips a missing first or last name: only "Roy" gives "Roy". Without either, the result is
 * undefined rather than '', so that `??` can fall back to the company's name for the subscriber.
 * The default value covers undefined but not null, hence the `?? undefined` for the partner.
 */
const fullName = ({ prenom, nom }: { prenom?: string | null; nom?: string | null } = {}): string | undefined =>
  [prenom, nom].filter(Boolean).join(' ').trim() || undefined;

export const isStandardClause = ({ clauseBeneficiaire }: RetirementGeneralContractDetails): boolean =>
  clauseBeneficiaire?.type === STANDARD_CLAUSE;

/** Returns the translation key of the text that explains the exit rate, or undefined for an exit option without such a text. */
export const exitRateText = ({ optionSortie }: RetirementGeneralContractDetails): string | undefined =>
  optionSortie === EXIT_OPTION_WITHOUT_ANNUITY_COMMITMENT
    ? 'contract.retirement.exitRate.withoutAnnuityCommitment.info'
    : optionSortie === EXIT_OPTION_WITH_ANNUITY_COMMITMENT
      ? 'contract.retirement.exitRate.withAnnuityCommitment.info'
      : undefined;

/** Returns the lines about the savings and how they will be paid out. */
export function retirementSavingsLines(
  general: RetirementGeneralContractDetails,
  savings: RetirementSavingsDistribution | undefined,
  { translate, explain }: { translate: Translator; explain: (topic: RetirementTopic) => void },
): InfoLine[] {
  // Only a line with a topic gets `explain`; its absence tells that there is nothing to explain.
  const line = (name: string, value: string | null | undefined, topic?: RetirementTopic): InfoLine => ({
    label: `contract.retirement.${name}`,
    value: value || undefined,
    ...(topic && { explain: () => explain(topic) }),
  });
  // The rate is tested as received: the text "0" is truthy, so a rate of 0 % still has its line,
  // unlike an amount of 0.
  const { tauxSortieRente: rate } = general;
  return [
    { ...line('savingsAmountToDate', euros(savings?.montantEpargneAdate)), isKey: true },
    sideBySide(line('unitLinkedSupport', euros(savings?.supportUC)), line('euroSupport', euros(savings?.supportEuro))),
    line('total.deposit', euros(general.totalVersementNetFromOuvertureContrat)),
    line('transferValue', euros(savings?.montantTransfert), 'transferValue'),
    line('plannedRetirementDate', general.datePrevueDepartRetraite, 'plannedRetirementDate'),
    line('exitOption', general.optionSortie),
    line(
      'exitRate',
      rate ? translate('contract.retirement.exitRate.value', { rate }) : undefined,
      exitRateText(general) ? 'exitRate' : undefined,
    ),
    line('reversionOption', general.optionReversion),
    line('partner', fullName(general.conjoint ?? undefined)),
  ];
}

export const isAcquired = ({ rente62, rente65, rente67 }: RetirementPensionProjection): boolean =>
  !!rente65 && rente62 === undefined && rente67 === undefined;

/**
 * Returns the expected yearly pensions at the ages of 62, 65 and 67. For customers older than 65, returns the pension acquired so far, but
 * only for an individual contract.
 */
export function pensionLines(projection: RetirementPensionProjection, isIndividual: boolean): InfoLine[] {
  const { rente62, rente65, rente67 } = projection;
  const line = (name: string, amount: number | null | undefined): InfoLine => ({
    label: `contract.retirement.projection.${name}`,
    value: euros(amount),
  });
  // Has to come before the list of ages, which would otherwise show an acquired pension as one
  // expected at 65. With only `rente65: 1700`, an individual contract gets one line and a company
  // contract none.
  if (isAcquired(projection)) return isIndividual ? [line('acquiredToDate', rente65)] : [];
  // Ages without a pension, or with 0, are removed here, so an empty list means that there is
  // nothing to show.
  return [line('62YearsOld', rente62), line('65YearsOld', rente65), line('67YearsOld', rente67)].filter(({ value }) => value);
}

/** Returns the lines about taxes, persons and payments. A beneficiary clause that isn't the standard one is shown elsewhere. */
export function retirementTermsLines(
  general: RetirementGeneralContractDetails,
  { translate, explain }: { translate: Translator; explain: (topic: RetirementTopic) => void },
): { persons: InfoLine[]; payments: InfoLine[] } {
  const line = (name: string, value: string | null | undefined): InfoLine => ({
    label: `contract.retirement.${name}`,
    value: value || undefined,
  });
  const { souscripteur, modePaiement } = general;
  // The mode of a direct debit is left out of the payments because `debit()` returns it together
  // with the next date. Other modes appear as received.
  return {
    persons: [
      sideBySide(line('taxation', general.fiscalite), line('taxSystem', general.regimeFiscal)),
      sideBySide(
        line('taxOpeningDate', general.dateOuvertureFiscale),
        line('subscriber', fullName(souscripteur) ?? souscripteur?.raisonSociale),
      ),
      line('adherentBirthDay', general.adherent?.dateNaissance),
      {
        ...line('beneficiaryClause', isStandardClause(general) ? translate('contract.retirement.standardClause') : undefined),
        // Attached whatever the clause is; only the value depends on `isStandardClause()`.
        explain: () => explain('beneficiaryClause'),
      },
    ],
    payments: [
      sideBySide(line('grossContribution', euros(general.cotisationBrute)), line('splitting', general.periodiciteLibelle)),
      line('investmentPlan', general.planInvestissement),
      line('paymentMode', modePaiement === DIRECT_DEBIT ? undefined : modePaiement),
    ],
  };
}

/** Returns how and when the next contribution is debited, or undefined without a direct debit. */
export const debit = (
  { modePaiement: mode, dateProchainPrelevement: debitDate }: RetirementGeneralContractDetails,
  translate: Translator,
): { mode: string; next: string } | undefined =>
  mode === DIRECT_DEBIT ? { mode, next: debitDate ? translate('contract.retirement.date.nextPayment', { debitDate }) : '' } : undefined;

/** Formats numbers of units, such as "0,20" or "58,412". */
const units = new Intl.NumberFormat('fr-FR', { minimumFractionDigits: 2, maximumFractionDigits: 5 });

/** Returns the funds with their shares. Euro funds come first, which decides the order of equal shares. */
export const retirementFundShares = ({ listeSupportsEuro, listeSupportsUC }: RetirementSavingsDistribution): FundShare[] =>
  [...(listeSupportsEuro ?? []), ...(listeSupportsUC ?? [])].map((support) => ({
    label: support.nomSupport ?? '',
    percent: support.pourcentageSupport ?? undefined,
    lines: supportLines(support),
  }));

/**
 * Builds the details of one fund, for euro funds and unit-linked ones alike. Figures that a fund
 * lacks leave lines without a value.
 */
function supportLines(support: RetirementSupport): InfoLine[] {
  const line = (name: string, value: string | null | undefined): InfoLine => ({
    label: `contract.retirement.savings.distribution.${name}`,
    value: value || undefined,
  });
  // Both are numbers, so 0 counts as missing. A gain of 2 becomes "2,00 %", and a negative one
  // keeps its sign.
  const { nombrePart, tendancePourcentage: gain } = support;
  return [
    line('toDate', support.dateValorisation),
    line('eurosAmount', euros(support.montantSupport)),
    { ...line('stockAmount', nombrePart ? units.format(nombrePart) : undefined), beside: line('stockValue', euros(support.valeurPart)) },
    line('averageStockValue', euros(support.valeurMoyenneAchatPart)),
    sideBySide(
      line('gainEurosAmount', euros(support.tendanceValeur)),
      line('gainPercentAmount', gain ? `${twoDecimals(gain)} %` : undefined),
    ),
  ];
}
