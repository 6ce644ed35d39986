import type { DepositFundAllocation } from '../api/deposit-records';
import { shareOf } from './deposit-split';

/**
 * Returns how the periodic contribution is split between the funds. A deposit starts with the same split. The euro fund comes last, with
 * its family code from the contract's list of funds and without an ISIN.
 */
export function currentSplit(lines: readonly DepositFundAllocation[], euroFund: DepositFundAllocation): DepositFundAllocation[] {
  const euroLine = lines.find(({ numeroFonds }) => numeroFonds === euroFund.numeroFonds);
  if (!euroLine) return [...lines];
  const { pourcentageRepartition, montantInvesti, nomFonds } = euroLine;
  const { codeFamille, numeroFonds } = euroFund;
  return [
    ...lines.filter((line) => line !== euroLine),
    { pourcentageRepartition, montantInvesti, nomFonds, codeFamille, numeroFonds, codeISINFonds: null },
  ];
}

/** Returns the percentage of the funds other than the euro fund. */
export function unitLinkedShare(lines: readonly DepositFundAllocation[], euroFund: DepositFundAllocation): number {
  return shareOf(lines.filter(({ numeroFonds }) => numeroFonds !== euroFund.numeroFonds));
}
