import type { PropositionStatus } from '../rules/enumerations';

export interface PropositionList {
  propositions?: Proposition[];
}

/** An adviser's proposal for a savings contract. Dates are "YYYY-MM-DD" texts. */
export interface Proposition {
  idProposition: string;
  nomConseiller?: string;
  prenomConseiller?: string;
  montant?: number;
  dateCreation?: string;
  dateExpiration?: string;
  statut?: { code: PropositionStatus; libelle?: string };
}
