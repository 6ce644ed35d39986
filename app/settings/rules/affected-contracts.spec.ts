/*
 * Checks how contracts and annuities are split by affectedContracts and then named by
 * contractLabel.
 */
import type { ContractBankDetails } from 'app/customer/api/personal-data-records';
import { affectedContracts, contractLabel } from './affected-contracts';

it('lists annuities among the contracts that need a form, if they are paid to an account', () => {
  const coordonneesBancaires: ContractBankDetails['coordonneesBancaires'] = [{ type: 'VERSEMENT' }];
  const { eligibleContracts, nonEligibleContracts } = affectedContracts({
    contrats: [
      { numContrat: '1', contratEligibiliteModification: 'ELIGIBLE_MODIF_IBAN_AVEC_TEL' },
      { numContrat: '2', contratEligibiliteModification: 'NON_ELIGIBLE' },
    ],
    rentes: [{ numRente: 'R3', precisionRente: 'Rente de retraite', coordonneesBancaires }, { numRente: 'R4' }],
  });
  expect(eligibleContracts.map(({ numContrat }) => numContrat)).toEqual(['1']);
  // R4 has no account and is left out. R3 takes its "de rente" from the product family that
  // annuities are given, while contract 2 has no family and is just "Contrat".
  expect(nonEligibleContracts.map(contractLabel)).toEqual(['Contrat ●\u00a02', 'Contrat de rente ●\u00a0R3 ●\u00a0Rente de retraite']);
});
