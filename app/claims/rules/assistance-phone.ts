import type { ClientReferent, Contract, Intermediary } from 'app/customer/api/customer-records';
import { getPhone, hasCounselor, isEmployeeAffiliated, isPhysicalOffice, isUESAffiliated } from 'app/home/rules/intermediary-helper';
import { NetworkType } from 'app/home/rules/network-types';

interface Caller {
  /** The customer logged in as one of the network of salaried advisers. */
  isFromEmployeeNetwork: boolean;
  intermediaries: readonly Intermediary[];
  customer: ClientReferent;
  contracts: readonly Contract[];
}

/** The number that a customer calls to declare a claim; none when nobody's is known. */
export function assistancePhone({ isFromEmployeeNetwork, intermediaries, customer, contracts }: Caller): string | undefined {
  if (isFromEmployeeNetwork) return getPhone(NetworkType.EMPLOYEE, false) ?? undefined;
  const [first] = intermediaries;
  const adviser = customer.conseillerCommercial;
  const network = first ? first.reseau?.libelle : customer.infosGeneralesClient?.reseau?.libelle;
  if (first) {
    const isAdvised = hasCounselor(intermediaries, customer) || (network === NetworkType.EMPLOYEE && !!adviser?.numeroTelephone);
    // Who can't be called by mobile phone is found among the contacts.
    if (isAdvised) return adviser?.telephoneMobile || undefined;
    if (isPhysicalOffice(network, isUESAffiliated(customer, contracts))) return first.bureau?.telephone1 || undefined;
  }
  return getPhone(network, isEmployeeAffiliated(customer, contracts)) ?? undefined;
}
