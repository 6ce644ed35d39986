import type { ContractDetail } from 'app/contracts/api/contract-detail-records';
import { VEHICLE_TYPE_FOUR_WHEELS } from 'app/contracts/rules/contract-codes';
import { TypedVehicle, familyOf, getVehiclesFromContractDetail } from 'app/contracts/rules/contract-helper';
import * as families from 'app/contracts/rules/product-family';
import type { Contract } from 'app/customer/api/customer-records';
import { CLAIMS_FAMILY_AUTO, CLAIMS_FAMILY_JURIDIC, CLAIMS_FAMILY_MRH } from './claim-families';
import { EMPLOYEE_NETWORK_COMPANY_CODE } from './claims-helper';

const PRODUCT_FAMILIES = new Map<string, readonly string[]>([
  [CLAIMS_FAMILY_MRH, families.HABITATION_FAMILIES],
  [CLAIMS_FAMILY_AUTO, [...families.AUTO_FAMILIES, ...families.OTHER_VEHICLE_FAMILIES]],
  [CLAIMS_FAMILY_JURIDIC, families.LEGAL_PROTECTION_FAMILIES],
]);

/** Returns the contracts of a claim family or, if the family is unknown, the contracts that belong to none. */
export function contractsOfClaimFamily(contracts: readonly Contract[], claimFamily: string): Contract[] {
  const own = PRODUCT_FAMILIES.get(claimFamily);
  const all = Array.from(PRODUCT_FAMILIES.values()).flat();
  return contracts.filter((contract) => (own ? own.includes(familyOf(contract)) : !all.includes(familyOf(contract))));
}

/** Returns the claim family of a contract, or "" if it has none. */
export const claimFamilyOf = (contract: Contract): string =>
  Array.from(PRODUCT_FAMILIES).find(([, own]) => own.includes(familyOf(contract)))?.[0] ?? '';

/**
 * What a claim can be declared for: a contract with its main vehicle, if any, or another vehicle of the contract. For another vehicle,
 * `product` is a copy of the contract that has the vehicle's name.
 */
export interface ClaimSubject {
  product: Contract;
  vehicle?: TypedVehicle;
}

const isCar = ({ type }: TypedVehicle) => type === VEHICLE_TYPE_FOUR_WHEELS;
const plate = ({ immatriculation = '' }: TypedVehicle) => immatriculation.replaceAll('-', '');
const nameOf = (vehicle: TypedVehicle) =>
  (plate(vehicle) ? [plate(vehicle), vehicle.marque] : [vehicle.marque, vehicle.modele]).filter(Boolean).join(' - ');

/**
 * Returns what a claim can be declared for: the contract with its main vehicle, then the other vehicles, cars first. Without a main
 * vehicle, returns only the vehicles or, if none is known, only the contract.
 */
export function claimSubjects(contract: Contract, detail: ContractDetail | undefined): ClaimSubject[] {
  const vehicles = detail ? getVehiclesFromContractDetail(detail) : [];
  const own = ownVehicle(contract, vehicles);
  const others = vehicles
    .filter((vehicle) => vehicle !== own)
    .sort((one, other) => Number(isCar(other)) - Number(isCar(one)))
    .map((vehicle) => ({
      product: {
        ...contract,
        ...(!isCar(vehicle) && { categorieFamille: { familleProduit: vehicle.type } }),
        libelle2Contrat: nameOf(vehicle) || contract.libelle2Contrat,
      },
      vehicle,
    }));
  return own || !vehicles.length ? [{ product: contract, vehicle: own }, ...others] : others;
}

/** Returns the vehicle named in the contract's label, or else its only car or its only vehicle. */
function ownVehicle({ libelle2Contrat = '' }: Contract, vehicles: readonly TypedVehicle[]): TypedVehicle | undefined {
  const named = vehicles.find((vehicle) => plate(vehicle) && libelle2Contrat.includes(plate(vehicle)));
  const cars = vehicles.filter(isCar);
  const [only, another] = cars.length ? cars : vehicles;
  return named ?? (another ? undefined : only);
}

/** Returns the vehicle of a contract, or undefined if there is none or if the customer has to choose between several. */
export function declaredVehicle(contract: Contract, detail: ContractDetail | undefined): TypedVehicle | undefined {
  const [own, another] = claimSubjects(contract, detail);
  return another ? undefined : own.vehicle;
}

/** Returns whether claims on this contract can't be declared online, as it is a home contract of the employee network's company. */
export const isMrhAndEmployeeNetworkContract = (contract: Contract): boolean =>
  families.HABITATION_FAMILIES.includes(familyOf(contract)) && contract.codeCie === EMPLOYEE_NETWORK_COMPANY_CODE;
