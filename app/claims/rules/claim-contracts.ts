import type { ContractDetail } from 'app/contracts/api/contract-detail-records';
import type { Contract } from 'app/contracts/api/customer-records';
import { VEHICLE_TYPE_FOUR_WHEELS } from 'app/contracts/rules/contract-codes';
import { TypedVehicle, familyOf, getVehiclesFromContractDetail } from 'app/contracts/rules/contract-helper';
import * as families from 'app/contracts/rules/product-family';
import { CLAIMS_FAMILY_AUTO, CLAIMS_FAMILY_JURIDIC, CLAIMS_FAMILY_MRH } from './claim-families';
import { EMPLOYEE_NETWORK_COMPANY_CODE } from './claims-helper';

const PRODUCT_FAMILIES = new Map<string, readonly string[]>([
  [CLAIMS_FAMILY_MRH, families.HABITATION_FAMILIES],
  [CLAIMS_FAMILY_AUTO, [...families.AUTO_FAMILIES, ...families.OTHER_VEHICLE_FAMILIES]],
  [CLAIMS_FAMILY_JURIDIC, families.LEGAL_PROTECTION_FAMILIES],
]);

/** The contracts that can be concerned by such a claim; without a known family, all those of no family. */
export function contractsOfClaimFamily(contracts: readonly Contract[], claimFamily: string): Contract[] {
  const own = PRODUCT_FAMILIES.get(claimFamily);
  const all = Array.from(PRODUCT_FAMILIES.values()).flat();
  return contracts.filter((contract) => (own ? own.includes(familyOf(contract)) : !all.includes(familyOf(contract))));
}

/** For an address that names no family. */
export const claimFamilyOf = (contract: Contract): string =>
  Array.from(PRODUCT_FAMILIES).find(([, own]) => own.includes(familyOf(contract)))?.[0] ?? '';

const plate = ({ immatriculation = '' }: TypedVehicle) => immatriculation.replaceAll('-', '');

/** A contract stands for its cars. Its other vehicles are copies of it, each with the vehicle's kind and name. */
export function otherVehicles(contract: Contract, detail: ContractDetail | undefined): Contract[] {
  const vehicles = detail ? getVehiclesFromContractDetail(detail) : [];
  if (vehicles.length < 2) return [];
  return vehicles
    .filter(({ type }) => type !== VEHICLE_TYPE_FOUR_WHEELS)
    .map((vehicle) => ({
      ...contract,
      categorieFamille: { familleProduit: vehicle.type },
      libelle2Contrat: [plate(vehicle), vehicle.marque].filter(Boolean).join(' - '),
    }));
}

/** The vehicle that the contract's label names, else its first car, else its first vehicle. */
export function declaredVehicle({ libelle2Contrat = '' }: Contract, detail: ContractDetail): TypedVehicle | undefined {
  const vehicles = getVehiclesFromContractDetail(detail);
  return (
    vehicles.find((vehicle) => plate(vehicle) && libelle2Contrat.includes(plate(vehicle))) ??
    vehicles.find(({ type }) => type === VEHICLE_TYPE_FOUR_WHEELS) ??
    vehicles[0]
  );
}

/** Homes insured by this company are not declared here. */
export const isMrhAndEmployeeNetworkContract = (contract: Contract): boolean =>
  families.HABITATION_FAMILIES.includes(familyOf(contract)) && contract.codeCie === EMPLOYEE_NETWORK_COMPANY_CODE;
