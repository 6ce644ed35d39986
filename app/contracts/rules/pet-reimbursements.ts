import type { PetsClaim, PetsClaimReimbursement, PetsReimbursementPayment } from '../api/pets-claim-records';

/** A claim of a pet with its payments. */
export interface PaidClaim {
  claim: PetsClaim;
  payments: PetsReimbursementPayment[];
}

/** Returns the open claim, and the closed ones in the order of the back end. Claims without payments are left out. */
export function paidClaims(
  claims: readonly PetsClaim[],
  records: readonly PetsClaimReimbursement[],
): { current?: PaidClaim; past: PaidClaim[] } {
  const paid = claims.map((claim): PaidClaim => {
    const record = records.find(({ id, montantRembourse }) => id === claim.id && montantRembourse !== 0);
    return { claim, payments: record?.remboursements ?? [] };
  });
  const isPaid = ({ payments }: PaidClaim) => payments.length > 0;
  const open = paid.find(({ claim }) => !claim.dateFin);
  return { current: open && isPaid(open) ? open : undefined, past: paid.filter((one) => one.claim.dateFin && isPaid(one)) };
}
