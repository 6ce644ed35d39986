import type { ClientReferent, Contract, Intermediary } from 'app/contracts/api/customer-records';
import { getPhone, hasCounselor, isEmployeeAffiliated, isPhysicalOffice, isUESAffiliated } from 'app/home/rules/intermediary-helper';
import { NetworkType } from 'app/home/rules/network-types';

interface Caller {
  /** The customer logged in as one of the network of salaried advisers. */
  isFromEmployeeNetwork: boolean;
  intermediaries: readonly Intermediary[];
  customer: ClientReferent;
  contracts: readonly Contract[];
}

/** Whom a customer calls who has just had an accident; nobody when no number is known. */
export function assistancePhone({ isFromEmployeeNetwork, intermediaries, customer, contracts }: Caller): string | undefined {
  if (isFromEmployeeNetwork) return getPhone(NetworkType.EMPLOYEE, false) ?? undefined;
  const [first] = intermediaries;
  const network = first ? first.reseau?.libelle : customer.infosGeneralesClient?.reseau?.libelle;
  if (first && hasCounselor(intermediaries, customer)) return customer.conseillerCommercial?.telephoneMobile || undefined;
  if (first && isPhysicalOffice(network, isUESAffiliated(customer, contracts))) return first.bureau?.telephone1 || undefined;
  return getPhone(network, isEmployeeAffiliated(customer, contracts)) ?? undefined;
}
