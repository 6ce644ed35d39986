import type { DepositFundAllocation } from '../api/deposit-records';
import { roundedShares, shareOf } from './deposit-split';

/** Rounded shares stand for the whole: a third three times comes as 99.99 %. */
function makeWhole(lines: readonly DepositFundAllocation[]): DepositFundAllocation[] {
  const total = shareOf(lines);
  if (total === 100 || Math.abs(100 - total) > lines.length / 100) return [...lines];
  const shares = roundedShares(lines.map(({ pourcentageRepartition = 0 }) => (100 * pourcentageRepartition) / total));
  return lines.map((line, at) => ({ ...line, pourcentageRepartition: shares[at] }));
}

/** The split of the periodic contribution, from which a deposit starts: the euro fund stands last, as the contract's funds name it. */
export function currentSplit(known: readonly DepositFundAllocation[], euroFund: DepositFundAllocation): DepositFundAllocation[] {
  const lines = makeWhole(known);
  const euroLine = lines.find(({ numeroFonds }) => numeroFonds === euroFund.numeroFonds);
  if (!euroLine) return lines;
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
