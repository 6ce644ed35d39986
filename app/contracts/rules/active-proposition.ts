import type { Proposition } from 'app/customer/api/proposition-records';
import { PropositionStatus } from './enumerations';

/** Returns the adviser's proposal that waits for the customer's decision. */
export const getActiveProposition = (propositions: readonly Proposition[] | undefined): Proposition | undefined =>
  propositions?.find(({ statut }) => statut?.code === PropositionStatus.WAITING_FOR_PROCESS);
