/*
 * Describes the list of proposals once as constants, from which the static types are derived, so a
 * member added to a form appears in its type, too. Only `idProposition` and, within a status,
 * `code` are sure to be there.
 */
import type { PropositionStatus } from 'app/contracts/rules/enumerations';
import { Read, oneOf } from 'app/core/http/in-form';

/** An adviser's proposal for a savings contract. Dates are "YYYY-MM-DD" texts. */
const PROPOSITION = {
  'idProposition!': 'text',
  nomConseiller: 'text',
  prenomConseiller: 'text',
  montant: 'number',
  dateCreation: 'text',
  dateExpiration: 'text',
  statut: {
    'code!': oneOf<PropositionStatus>(),
    libelle: 'text',
  },
} as const;
export type Proposition = Read<typeof PROPOSITION>;

export const PROPOSITION_LIST = {
  propositions: [PROPOSITION],
} as const;
export type PropositionList = Read<typeof PROPOSITION_LIST>;
