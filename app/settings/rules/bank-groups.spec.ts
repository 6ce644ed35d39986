/*
 * Checks how bankGroups sorts accounts into groups, names them and leaves out empty groups.
 */
import type { BankDetails } from 'app/customer/api/personal-data-records';
import { bankGroups } from './bank-groups';

const entries = (...types: ('PRELEVEMENT' | 'REMBOURSEMENT' | 'VERSEMENT')[]) => types.map((type) => ({ type }));
/**
 * The translator returns the key itself, so expected titles can contain keys. Of a group's title,
 * only the second part between dots is compared, such as 'debit'.
 */
const show = (details: BankDetails) =>
  bankGroups(details, (key) => key).map(({ title, accounts }) => [title.split('.')[1], accounts.map((account) => account.title)]);

describe('the bank accounts of the profile', () => {
  it('are grouped by purpose, and named after their contract or annuity', () => {
    const details: BankDetails = {
      contrats: [
        { numContrat: '1', coordonneesBancaires: entries('PRELEVEMENT') },
        {
          numContrat: '2',
          categorieFamille: { familleProduit: 'Habitation' },
          precisionContrat: '7 rue Haute',
          coordonneesBancaires: entries('REMBOURSEMENT', 'PRELEVEMENT', 'VERSEMENT'),
        },
        { numContrat: '1', categorieFamille: { familleProduit: 'Auto' }, coordonneesBancaires: entries('PRELEVEMENT') },
      ],
      rentes: [{ numRente: '3', coordonneesBancaires: entries('PRELEVEMENT') }],
    };
    // Contract 1 occurs twice but is listed once, under the fuller name. The 'VERSEMENT' of
    // contract 2 appears nowhere, while the annuity is in the last group although its type is
    // 'PRELEVEMENT'.
    expect(show(details)).toEqual([
      ['debit', ['Contrat Auto ●\u00a01', 'Contrat Habitation ●\u00a02 ●\u00a07\u00a0rue Haute']],
      ['refund', ['Contrat Habitation ●\u00a02 ●\u00a07\u00a0rue Haute']],
      ['versement', ['settings.versement ●\u00a03']],
    ]);
  });

  it('have no empty group', () => {
    expect(show({ contrats: [{ numContrat: '1', coordonneesBancaires: entries('VERSEMENT') }], rentes: [] })).toEqual([]);
  });
});
