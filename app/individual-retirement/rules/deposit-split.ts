import { plainNumber } from 'app/core/formats/amounts';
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

/** Shares as customers read them, with two decimals: together they make what their sum makes. */
export const roundedShares = (percentages: readonly number[]): number[] => amountsOf(100, percentages);

/** A new split between the euro fund and the others, whose own shares the customer chooses next: until then they keep their proportions. */
export function newSplit(share: number, funds: Lines, excluded: Lines, euroFund: DepositFundAllocation): DepositFundAllocation[] {
  const before = shareOf(funds);
  const part = (percentage = 0) => plainNumber(before ? (share * percentage) / before : share / funds.length);
  const others = funds.map((fund) => ({ ...fund, pourcentageRepartition: part(fund.pourcentageRepartition) }));
  const inEuros = { ...euroFund, pourcentageRepartition: plainNumber(100 - share) };
  return [
    ...(share > 0 ? others : []),
    ...(share < 100 ? [inEuros] : []),
    ...excluded.map((fund) => ({ ...fund, pourcentageRepartition: 0 })),
  ];
}

/** The deposit as it will be sent: what excluded funds would get goes to the others in equal parts. They still show, with nothing. */
export function summaryOf(amount: number, funds: Lines, euros: Lines): { funds: DepositFundAllocation[]; euros: DepositFundAllocation[] } {
  const excluded = funds.filter(isFundImmo);
  const gain = shareOf(excluded) / (funds.length - excluded.length);
  const shares = funds.map((fund) => (isFundImmo(fund) ? 0 : (fund.pourcentageRepartition ?? 0) + gain));
  const amounts = amountsOf(amount, [...shares, ...euros.map(({ pourcentageRepartition = 0 }) => pourcentageRepartition)]);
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
