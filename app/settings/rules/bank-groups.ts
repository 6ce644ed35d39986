import type { Translator } from 'app/core/i18n/translator';
import type { BankAccountEntry, BankDetails } from 'app/customer/api/personal-data-records';
import { contractLabel, joined } from './affected-contracts';

/** Accounts that serve the same purpose, each with the contract or annuity that it belongs to. */
export interface BankGroup {
  /** Translation key. */
  title: string;
  accounts: { title: string; entry: BankAccountEntry }[];
}

/** Those that are debited, those that receive refunds, and those that receive annuities. */
export function bankGroups({ contrats = [], rentes = [] }: BankDetails, translate: Translator): BankGroup[] {
  const ofContracts = (type: BankAccountEntry['type']) => {
    const found = contrats.map(({ coordonneesBancaires = [], ...contract }) => ({
      ...contract,
      entries: coordonneesBancaires.filter((entry) => entry.type === type),
    }));
    // A contract that comes twice counts as it came last.
    const byNumber = new Map(found.filter(({ entries }) => entries.length).map((each) => [each.numContrat, each]));
    return Array.from(byNumber.values()).flatMap(({ entries, ...contract }) =>
      entries.map((entry) => ({ title: contractLabel(contract), entry })),
    );
  };
  const ofAnnuities = rentes.flatMap(({ coordonneesBancaires = [], numRente, precisionRente }) =>
    coordonneesBancaires.map((entry) => ({ title: joined(translate('settings.versement'), numRente, precisionRente), entry })),
  );
  return [
    { title: 'settings.debit.bank.details.label', accounts: ofContracts('PRELEVEMENT') },
    { title: 'settings.refund.bank.details.label', accounts: ofContracts('REMBOURSEMENT') },
    { title: 'settings.versement.bank.details.label', accounts: ofAnnuities },
  ].filter(({ accounts }) => accounts.length);
}
