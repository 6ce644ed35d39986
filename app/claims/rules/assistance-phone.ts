import type { ClientReferent, Contract, Intermediary } from 'app/customer/api/customer-records';
import { getPhone, hasCounselor, isEmployeeAffiliated, isPhysicalOffice, isUESAffiliated } from 'app/home/rules/intermediary-helper';
import { NetworkType } from 'app/home/rules/network-types';

interface Caller {
  /** Whether the logged-in customer belongs to the network of salaried advisers. */
  isFromEmployeeNetwork: boolean;
  intermediaries: readonly Intermediary[];
  customer: ClientReferent;
  contracts: readonly Contract[];
}

/** Returns the phone number for declaring a claim, or undefined if there is none. */
export function assistancePhone({ isFromEmployeeNetwork, intermediaries, customer, contracts }: Caller): string | undefined {
  if (isFromEmployeeNetwork) return getPhone(NetworkType.EMPLOYEE, false) ?? undefined;
  const [first] = intermediaries;
  const adviser = customer.conseillerCommercial;
  const network = first ? first.reseau?.libelle : customer.infosGeneralesClient?.reseau?.libelle;
  if (first) {
    const isAdvised = hasCounselor(intermediaries, customer) || (network === NetworkType.EMPLOYEE && !!adviser?.numeroTelephone);
    // An adviser without a mobile number is reached through the contact page.
    if (isAdvised) return adviser?.telephoneMobile || undefined;
    if (isPhysicalOffice(network, isUESAffiliated(customer, contracts))) return first.bureau?.telephone1 || undefined;
  }
  return getPhone(network, isEmployeeAffiliated(customer, contracts)) ?? undefined;
}
