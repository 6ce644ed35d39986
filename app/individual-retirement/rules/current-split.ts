import type { DepositFundAllocation } from '../api/deposit-records';
import { shareOf } from './deposit-split';

/** The split of the periodic contribution, from which a deposit starts: the euro fund stands last, as the contract's funds name it. */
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

/** Share of the funds other than the euro fund, in percent. */
export function unitLinkedShare(lines: readonly DepositFundAllocation[], euroFund: DepositFundAllocation): number {
  return shareOf(lines.filter(({ numeroFonds }) => numeroFonds !== euroFund.numeroFonds));
}
