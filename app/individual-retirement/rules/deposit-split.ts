import { parseAmount, plainNumber } from 'app/core/formats/amounts';
import type { DepositFundAllocation } from '../api/deposit-records';
import { EXCLUDED_REAL_ESTATE_ISINS } from './deposit-codes';

type Lines = readonly DepositFundAllocation[];

/** An online deposit doesn't go to these funds. */
export const isFundImmo = ({ codeISINFonds }: DepositFundAllocation): boolean => EXCLUDED_REAL_ESTATE_ISINS.includes(codeISINFonds ?? '');

export const shareOf = (lines: Lines): number =>
  plainNumber(lines.reduce((sum, { pourcentageRepartition = 0 }) => sum + pourcentageRepartition, 0));

/** What is missing to 100 %, and less than nothing where there is too much. The sum's binary noise must not stand in the way of the last fund. */
export const leftOf = (percentages: readonly number[]): number =>
  plainNumber(100 - plainNumber(percentages.reduce((sum, percentage) => sum + percentage, 0)));

/** What each share gets of an amount, in whole hundredths: together they get what their sum gets, so no cent is lost from step to step. */
export function amountsOf(amount: number, percentages: readonly number[]): number[] {
  let [share, givenCents] = [0, 0];
  return percentages.map((percentage) => {
    share += percentage;
    const cents = Math.round(plainNumber(amount * share)) - givenCents;
    givenCents += cents;
    return cents / 100;
  });
}

/** A line's share as it is sent: what its euros are of the whole, to the hundredth. */
export const sentShare = (amount: number, share = 0): number => parseAmount((parseAmount((amount * share) / 100) / amount) * 100);

/**
 * What an amount is divided by. Shares of so many lines that were rounded one by one stand for the whole: a third three times comes as
 * 99.99 % or 99.9 %. What is missing goes to the funds, or to the euro fund where it stands alone.
 */
function wholeShares(inFunds: readonly number[], inEuros: readonly number[], lines: number): number[] {
  const left = leftOf([...inFunds, ...inEuros]);
  if (parseAmount(Math.abs(left)) > lines / 10) return [...inFunds, ...inEuros];
  const complete = (shares: readonly number[]) => shares.map((share) => share + (left * share) / (100 - leftOf(shares)));
  return inFunds.some(Boolean) ? [...complete(inFunds), ...inEuros] : [...inFunds, ...complete(inEuros)];
}

/** Gives the funds another share of the deposit, in which they keep their proportions. */
export function spread(share: number, funds: Lines): DepositFundAllocation[] {
  const before = shareOf(funds);
  const part = (percentage = 0) => plainNumber(before ? (share * percentage) / before : share / funds.length);
  return funds.map((fund) => ({ ...fund, pourcentageRepartition: part(fund.pourcentageRepartition) }));
}

/** A new split between the euro fund and the others, whose own shares the customer chooses next. */
export function newSplit(share: number, funds: Lines, excluded: Lines, euroFund: DepositFundAllocation): DepositFundAllocation[] {
  const inEuros = { ...euroFund, pourcentageRepartition: parseAmount(100 - share) };
  return [
    ...(share > 0 ? spread(share, funds) : []),
    ...(share < 100 ? [inEuros] : []),
    ...excluded.map((fund) => ({ ...fund, pourcentageRepartition: 0 })),
  ];
}

/** What excluded funds would get goes to the others in equal parts. */
function withoutExcluded(funds: Lines): number[] {
  const open = funds.filter((fund) => !isFundImmo(fund));
  const gain = shareOf(funds.filter(isFundImmo)) / open.length;
  return funds.map((fund) => (open.includes(fund) ? (fund.pourcentageRepartition ?? 0) + gain : 0));
}

/** The deposit as it will be sent: its lines keep their shares, and their amounts make the whole. Excluded funds still show, with nothing. */
export function summaryOf(amount: number, funds: Lines, euros: Lines): { funds: DepositFundAllocation[]; euros: DepositFundAllocation[] } {
  const shares = withoutExcluded(funds);
  const inEuros = euros.map(({ pourcentageRepartition = 0 }) => pourcentageRepartition);
  const held = [...funds, ...euros].filter(({ pourcentageRepartition }) => pourcentageRepartition);
  const amounts = amountsOf(amount, wholeShares(shares, inEuros, held.length));
  return {
    funds: funds.map((fund, at) => ({
      ...fund,
      pourcentageRepartition: shares[at],
      montantInvesti: amounts[at],
      exclusion: isFundImmo(fund),
    })),
    euros: euros.map((fund, at) => ({ ...fund, montantInvesti: amounts[funds.length + at] })),
  };
}
