import type { Contract } from 'app/customer/api/customer-records';
import { Badge, getBadgeTitleAndColorForSummaryAndRetirement } from './contract-helper';

/** The head of a contract's page. */
export interface ContractCard {
  /** Small line above the title. */
  overline?: string;
  title?: string;
  /** Translation key of what stands before the number. */
  numberLabel?: string;
  number?: string;
  /** A line below. */
  detail?: string;
  badge?: Badge;
}

/** As most families have it; `own` is what a family shows otherwise: `contractCard(contract, { title: address })`. */
export const contractCard = (contract: Contract, own: ContractCard = {}): ContractCard => ({
  overline: contract.libelle1Contrat,
  title: contract.categorieFamille?.libelleProduitTranscode,
  numberLabel: 'contract.contract',
  number: contract.numero,
  badge: getBadgeTitleAndColorForSummaryAndRetirement(contract),
  ...own,
});
