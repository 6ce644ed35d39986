import { euro, readNumber, typedNumber } from 'app/core/formats/amounts';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { capitalizeFirstWord } from 'app/core/formats/string-utils';
import type { Translator } from 'app/core/i18n/translator';
import type { RetirementOperation } from '../api/retirement-records';
import type { SavingsMovement } from '../api/savings-records';

/** An operation on a contract, such as a payment or a change of funds, as shown in the list. */
export interface Operation {
  /** Also a choice in the filter. */
  label: string;
  day?: CalendarDate;
  /** Compared with the limits in the filter. */
  amount?: number;
  shownAmount?: string;
  /** Shown below the label when the row is open. */
  more?: string;
  /** Distribution of the amount between the funds. */
  funds: { name: string; amount?: string; units?: string }[];
}

const ARBITRATION = 'Arbitrage';
const EXTENSION = 'Prorogation';

const given = (amount: number | null | undefined): number | undefined => amount ?? undefined;

/** Returns an amount with its sign: "+150,00 €", "-8 000,00 €". */
function signedEuro(amount: number | null | undefined): string | undefined {
  if (typeof amount !== 'number') return undefined;
  return `${amount > 0 ? '+' : ''}${euro(amount)}`;
}

export function retirementOperation(operation: RetirementOperation, translate: Translator): Operation {
  const { typeOperation = '', origineOperation, montantBrut, montantNet, frais, ventilations } = operation;
  const text = (key: string, values: Record<string, unknown>) => translate(`contract.retirement.operations.${key}`, values);
  const movesMoney = typeOperation !== ARBITRATION && typeOperation !== EXTENSION;
  const net = montantNet ? text('netAmount.info', { netAmount: euro(montantNet) }) : undefined;
  const fee = frais ? text('feeAmount.info', { feeAmount: euro(frais) }) : undefined;
  return {
    label: origineOperation || '-',
    day: CalendarDate.read(operation.dateValeur),
    ...(movesMoney && { amount: given(montantBrut), shownAmount: signedEuro(montantBrut) }),
    more: movesMoney ? net : typeOperation === ARBITRATION ? fee : undefined,
    funds: (ventilations ?? []).map(({ nomFonds = '', montantNet: amount, nombreDeParts, valeurPart }) => ({
      name: capitalizeFirstWord(nomFonds),
      amount: signedEuro(amount),
      units: nombreDeParts && valeurPart ? text('part.info', { nbPart: nombreDeParts, partValue: euro(valeurPart) }) : undefined,
    })),
  };
}

export const savingsOperation = ({ libelle, dateEffet, montantBrut }: SavingsMovement): Operation => ({
  label: libelle || '-',
  day: CalendarDate.read(dateEffet),
  amount: given(montantBrut),
  shownAmount: typeof montantBrut === 'number' ? euro(montantBrut) : undefined,
  funds: [],
});

export interface OperationsFilter {
  /** "DD/MM/YYYY" texts; both days belong to the range. */
  begin?: string;
  end?: string;
  /** The chosen labels. An empty list shows all operations. */
  labels: string[];
  /** Limits of the amount, as typed. "0" is a limit, too. */
  minimum?: string;
  maximum?: string;
}

export const NO_FILTER: OperationsFilter = { labels: [] };

/** Returns the matching operations in the order received. An operation without a date or amount doesn't match a limit on it. */
export function filterOperations(operations: readonly Operation[], filter: OperationsFilter): Operation[] {
  const [begin, end] = [filter.begin, filter.end].map(CalendarDate.read);
  const [minimum, maximum] = [filter.minimum, filter.maximum].map((bound) => (bound ? readNumber(typedNumber(bound)) : undefined));
  return operations.filter(
    ({ label, day, amount }) =>
      (!filter.labels.length || filter.labels.includes(label)) &&
      (!begin || (!!day && day >= begin)) &&
      (!end || (!!day && day <= end)) &&
      (minimum === undefined || (amount !== undefined && amount >= minimum)) &&
      (maximum === undefined || (amount !== undefined && amount <= maximum)),
  );
}

/**
 * Returns a tag for each criterion of the filter, with the filter that remains without it. `texts` is the prefix of the list's translation
 * keys.
 */
export function filterTags(filter: OperationsFilter, texts: string, translate: Translator): { tag: string; without: OperationsFilter }[] {
  const { begin, end, labels, minimum, maximum } = filter;
  const tag = (key: string, values: Record<string, unknown>, without: Partial<OperationsFilter>) => ({
    tag: translate(`${texts}.filter.tag.${key}`, values),
    without: { ...filter, ...without },
  });
  return [
    ...(begin ? [tag('byDate.beginDate', { beginDate: begin }, { begin: undefined })] : []),
    ...(end ? [tag('byDate.endDate', { endDate: end }, { end: undefined })] : []),
    ...labels.map((label) => ({ tag: label, without: { ...filter, labels: labels.filter((other) => other !== label) } })),
    ...(minimum ? [tag('byAmountMin', { amount: minimum }, { minimum: undefined })] : []),
    ...(maximum ? [tag('byAmountMax', { amount: maximum }, { maximum: undefined })] : []),
  ];
}
