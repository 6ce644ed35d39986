import { createSelector } from '@ngxs/store';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { ProductFamily } from 'app/contracts/rules/product-family';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { Contract } from 'app/customer/api/customer-records';
import type { Claim, ClaimWorkflowDetail, JuridicProtectionClaimDetail } from '../api/claim-records';
import * as ClaimsHelper from '../rules/claims-helper';
import { ClaimsState } from './claims.state';

const claimsOf = (contracts: readonly Contract[]): Claim[] =>
  contracts.flatMap((contrat) => (contrat.listSinistre ?? []).map((claim) => ({ ...claim, contrat })));

/** Returns a selector for the claims that pass the test. Claims on pet contracts are left out, as the contract's page shows them. */
const listed = (test: (claim: Claim) => boolean) =>
  createSelector([ContractSelectors.contracts], (contracts: Contract[]) =>
    claimsOf(contracts.filter((contract) => familyOf(contract) !== ProductFamily.ASSURANCE_ANIMAUX_COMPAGNIE)).filter(test),
  );

export const activeClaims = listed(ClaimsHelper.isActiveClaim);
export const closedClaims = listed(ClaimsHelper.isClosedClaim);

export const claimById = (id: string) =>
  createSelector([ContractSelectors.contracts], (contracts: Contract[]) => claimsOf(contracts).find((claim) => claim.id === id));

export const claimDetailById = (id: string) =>
  createSelector(
    [ClaimsState.claimsDetails],
    (details: Record<string, ClaimWorkflowDetail>): ClaimWorkflowDetail | undefined => details[id],
  );

/** Returns the payments, people and documents of a legal dispute, once they are loaded. */
export const juridicProtectionClaim = (id: string) =>
  createSelector(
    [ClaimsState.juridicProtectionClaimsDetails],
    (details: Record<string, JuridicProtectionClaimDetail>): JuridicProtectionClaimDetail | undefined => details[id],
  );

export interface CorporalClaimMessageData {
  claimDate: string;
  claimId: string;
  tel: string;
}

/** Returns the data of the message for a claim in which somebody was hurt, or undefined if no message is needed. */
export const getCorporalClaimMessageData = (id: string) =>
  createSelector([claimDetailById(id)], (detail?: ClaimWorkflowDetail): CorporalClaimMessageData | undefined => {
    const extra = detail?.extra;
    if (extra?.afficherMessage !== 'BANDEAU_CORPOREL') return undefined;
    const isHandler = extra.telephoneToDisplay === 'TELEPHONE_GESTIONNAIRE';
    return {
      claimDate:
        CalendarDate.read(extra.dateOuverture ?? '')
          ?.toString()
          .replaceAll('/', '.') ?? '-',
      claimId: extra.idSinistre ?? '-',
      tel: (isHandler ? extra.telephoneGestionnaire : extra.telephoneService) ?? '-',
    };
  });
