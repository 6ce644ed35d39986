import type { Proposition } from 'app/customer/api/proposition-records';
import { PropositionStatus } from './enumerations';

/** The adviser's proposal that waits for the customer. */
export const getActiveProposition = (propositions: readonly Proposition[] | undefined): Proposition | undefined =>
  propositions?.find(({ statut }) => statut?.code === PropositionStatus.WAITING_FOR_PROCESS);
