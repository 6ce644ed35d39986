/*
 * Decides which contracts can have proposals and builds the action that requests them for one
 * contract. `getPropositions` doesn't check the contract, so the caller has to ask
 * `canHavePropositions` first.
 */
import { WZ_ORIGIN_SYSTEM } from 'app/contracts/rules/contract-codes';
import { familyOf, isActiveContract } from 'app/contracts/rules/contract-helper';
import type { Contract } from '../api/customer-records';
import { CustomerInfoStateGetPropositionContract } from '../state/customer-profile.actions';

/** Whether an adviser can make proposals for the contract. */
export const canHavePropositions = (contract: Contract): boolean =>
  familyOf(contract) === 'epargne' && contract.systemeOrigine === WZ_ORIGIN_SYSTEM && isActiveContract(contract);

/**
 * The default applies to a code that is undefined, not to one that is null.
 */
export const getPropositions = ({ numero: numContract, codeCie: codeCompagnie = '', codePtf: codePortefeuille = '' }: Contract) =>
  new CustomerInfoStateGetPropositionContract({ numContract, codeCompagnie, codePortefeuille });
