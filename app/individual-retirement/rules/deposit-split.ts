import { parseAmount, plainNumber } from 'app/core/formats/amounts';
import type { DepositFundAllocation } from '../api/deposit-records';
import { EXCLUDED_REAL_ESTATE_ISINS } from './deposit-codes';

type Lines = readonly DepositFundAllocation[];

/** Whether the fund is a real-estate fund, which doesn't receive online deposits. */
export const isFundImmo = ({ codeISINFonds }: DepositFundAllocation): boolean => EXCLUDED_REAL_ESTATE_ISINS.includes(codeISINFonds ?? '');

export const shareOf = (lines: Lines): number =>
  plainNumber(lines.reduce((sum, { pourcentageRepartition = 0 }) => sum + pourcentageRepartition, 0));

/**
 * Returns what is missing to 100 %, or a negative number if there is too much. Removes binary rounding errors, so that a complete split
 * gives exactly 0.
 */
export const leftOf = (percentages: readonly number[]): number =>
  plainNumber(100 - plainNumber(percentages.reduce((sum, percentage) => sum + percentage, 0)));

/** Splits an amount by percentages, in whole cents. Rounding errors are carried over to the next share, so no cent is lost. */
export function amountsOf(amount: number, percentages: readonly number[]): number[] {
  let [share, givenCents] = [0, 0];
  return percentages.map((percentage) => {
    share += percentage;
    const cents = Math.round(plainNumber(amount * share)) - givenCents;
    givenCents += cents;
    return cents / 100;
  });
}

/** Returns the percentage to send for a fund: its amount in whole cents as a part of the deposit, rounded to two decimals. */
export const sentShare = (amount: number, share = 0): number => parseAmount((parseAmount((amount * share) / 100) / amount) * 100);

/**
 * Returns the shares by which an amount is split. Shares that were rounded one by one may not make 100 %: three thirds make 99.99 % or 99.9
 * %. Such a small difference is spread over the funds, or goes to the euro fund if there are no others.
 */
function wholeShares(inFunds: readonly number[], inEuros: readonly number[], lines: number): number[] {
  const left = leftOf([...inFunds, ...inEuros]);
  if (parseAmount(Math.abs(left)) > lines / 10) return [...inFunds, ...inEuros];
  const complete = (shares: readonly number[]) => shares.map((share) => share + (left * share) / (100 - leftOf(shares)));
  return inFunds.some(Boolean) ? [...complete(inFunds), ...inEuros] : [...inFunds, ...complete(inEuros)];
}

/** Gives the funds a new total share of the deposit, in the same proportions as before, or in equal parts if they had no share. */
export function spread(share: number, funds: Lines): DepositFundAllocation[] {
  const before = shareOf(funds);
  const part = (percentage = 0) => plainNumber(before ? (share * percentage) / before : share / funds.length);
  return funds.map((fund) => ({ ...fund, pourcentageRepartition: part(fund.pourcentageRepartition) }));
}

/** Returns a new split between the euro fund and the other funds. The customer chooses the shares of the other funds in the next step. */
export function newSplit(share: number, funds: Lines, excluded: Lines, euroFund: DepositFundAllocation): DepositFundAllocation[] {
  const inEuros = { ...euroFund, pourcentageRepartition: parseAmount(100 - share) };
  return [
    ...(share > 0 ? spread(share, funds) : []),
    ...(share < 100 ? [inEuros] : []),
    ...excluded.map((fund) => ({ ...fund, pourcentageRepartition: 0 })),
  ];
}

/** Returns the shares of the funds. Those of excluded funds are divided equally between the others. */
function withoutExcluded(funds: Lines): number[] {
  const open = funds.filter((fund) => !isFundImmo(fund));
  const gain = shareOf(funds.filter(isFundImmo)) / open.length;
  return funds.map((fund) => (open.includes(fund) ? (fund.pourcentageRepartition ?? 0) + gain : 0));
}

/** Returns the lines of the deposit with the shares and amounts that will be sent. Excluded funds stay in the list, with an amount of 0. */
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
