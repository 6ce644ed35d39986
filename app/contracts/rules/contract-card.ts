import type { Contract } from 'app/customer/api/customer-records';
import { Badge, getBadgeTitleAndColorForSummaryAndRetirement } from './contract-helper';

/** The card at the top of a contract's page. */
export interface ContractCard {
  /** Small line above the title. */
  overline?: string;
  title?: string;
  /** Translation key of the text before the number. */
  numberLabel?: string;
  number?: string;
  /** Additional line of details. */
  detail?: string;
  badge?: Badge;
}

/** Returns the card as most families have it. `own` replaces single values: `contractCard(contract, { title: address })`. */
export const contractCard = (contract: Contract, own: ContractCard = {}): ContractCard => ({
  overline: contract.libelle1Contrat,
  title: contract.categorieFamille?.libelleProduitTranscode,
  numberLabel: 'contract.contract',
  number: contract.numero,
  badge: getBadgeTitleAndColorForSummaryAndRetirement(contract),
  ...own,
});
