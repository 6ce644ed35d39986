import type { ContractClaim } from '../../app/customer/api/customer-records.ts';
import type { Sent } from '../http/answer.ts';

/** Fields that most claims have in common. */
export const openClaim = {
  statut: '1',
  dateCloture: null,
  cdeNature: null,
  codeResponsabiliteAssureDroitCommun: '0',
  numeroImmatriculation: '          ',
};

/** Returns a claim. `settled` has the closing day and the amount of a settled one. */
export const claim = (id: string, dateSurvenance: string, settled?: { dateCloture: string; montant: number }): Sent<ContractClaim> => ({
  ...openClaim,
  id,
  dateSurvenance,
  dateSaisie: dateSurvenance,
  dateCloture: settled?.dateCloture ?? null,
  statut: settled ? '2' : '1',
  codeBilan: settled ? '200' : '110',
  cumulReglementsAssure: settled?.montant ?? 0,
  montantTotalDesReglements: settled?.montant ?? 0,
  systemeOrigine: '10',
});
