import type { Translator } from 'app/core/i18n/translator';
import type { BankAccountEntry, BankDetails } from 'app/customer/api/personal-data-records';
import { contractLabel, joined } from './affected-contracts';

/** Accounts with the same purpose, each with the name of its contract or annuity. */
export interface BankGroup {
  /** Translation key. */
  title: string;
  accounts: { title: string; entry: BankAccountEntry }[];
}

/** Returns the accounts for direct debits, refunds and annuities, without empty groups. */
export function bankGroups({ contrats = [], rentes = [] }: BankDetails, translate: Translator): BankGroup[] {
  const ofContracts = (type: BankAccountEntry['type']) => {
    const found = contrats.map(({ coordonneesBancaires = [], ...contract }) => ({
      ...contract,
      entries: coordonneesBancaires.filter((entry) => entry.type === type),
    }));
    // If a contract is listed twice, the last entry counts.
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
