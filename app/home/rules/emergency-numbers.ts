import { familyOf } from 'app/contracts/rules/contract-helper';
import { productCode } from 'app/contracts/rules/matches-product';
import { EMERGENCY_FAMILIES } from 'app/contracts/rules/product-family';
import type { Contract } from 'app/customer/api/customer-records';
import { NetworkType } from './network-types';

/** A number to call in an emergency. `label` is the name of a contract; without one, `labelKey` is the translation key of the name. */
export interface EmergencyNumber {
  type: string;
  icon: string;
  /** Missing for the breakdown service, which is a website. */
  phone?: string;
  label?: string;
  labelKey?: string;
}

const DIGITAL_FAMILY = 'protection-numerique';
const BREAKDOWN: EmergencyNumber = { type: 'depannage', icon: 'c03-tow-truck', labelKey: 'emergency.breakdown.label' };

const HOME = { icon: 'a74-house', phone: '01 99 00 30 30', labelKey: 'emergency.habitation.type.label' };
const MOTOR = { icon: 'a09-car-insurance', phone: '01 99 00 30 10', labelKey: 'emergency.auto.type.label' };
const PETS = { icon: 'a14-pet-insurance', phone: '01 99 00 30 50' };

/** Emergency numbers of the product families whose contracts all share one number. */
const BY_FAMILY: Partial<Record<string, Pick<EmergencyNumber, 'icon' | 'phone' | 'labelKey'>>> = {
  'auto-moto': MOTOR,
  'auto-moto-pro': MOTOR,
  'vehicules-professionnels': MOTOR,
  caravaning: MOTOR,
  'accidents-vie': { icon: 'a35-person-stuck', phone: '01 99 00 30 20' },
  dependance: { icon: 'b12-pension', phone: '01 99 00 30 40' },
  'protection-juridique': { icon: 'd04-legal-expenses', phone: '01 99 00 20 50' },
  'protection-juridique-pro': { icon: 'd04-legal-expenses', phone: '01 99 00 20 60' },
  'assurance-animaux-compagnie': PETS,
  'assurance-chiens-chats': PETS,
  obseques: { icon: 'b01-funeral-insurance', phone: '01 99 00 30 70' },
  [DIGITAL_FAMILY]: { icon: 'z22-engineering', phone: '03 53 01 40 40' },
};

/** The number for some products of an insurance company. `origin` is the back office that manages them. */
interface CompanyNumber {
  company: string;
  origin: string;
  products: string[];
  icon: string;
  phone: string;
  labelKey?: string;
}

const codes = (list: string) => list.split(' ');
const homes = (phone: string, products: string): CompanyNumber[] => [
  { ...HOME, company: '01', origin: '10', products: codes(products), phone },
];
const HOMES = homes(
  HOME.phone,
  '2531 2534 2594 2595 2596 2597 2598 259D 259E 259I 259J 259K 259L 259M 259N 259O 259P 259Q 259R 259S 259T 2821 2822 2823 2824',
);
const HOMES_BY_NETWORK: Partial<Record<string, CompanyNumber[]>> = {
  [NetworkType.AGENT]: HOMES,
  [NetworkType.COLLABORATOR]: HOMES,
  [NetworkType.BROKER]: HOMES,
  [NetworkType.EMPLOYEE]: homes('01 99 00 30 60', '259F 259U 259V 259W 259X 259Y'),
};

const HEALTH: CompanyNumber[] = [
  {
    company: '01',
    origin: '10',
    products: codes('2806 2807 2808 288A 288B 288C 288D 288E 288F 2881 2882 2883 2884 2885 2891 2892 2893 2894 2895 2896'),
    icon: 'b02-health-insurance',
    phone: '01 99 00 30 80',
  },
  { company: '67', origin: '11', products: ['316'], icon: 'b02-health-insurance', phone: '01 99 00 30 90' },
];

const PROVIDENT: CompanyNumber[] = [
  { company: '67', origin: '11', products: codes('875 876 877'), icon: 'a80-term-plan', phone: '01 99 00 31 10' },
];

/** Returns each number that matches a contract once, with the name of the first matching contract. */
function ofCompanies(type: string, contracts: readonly Contract[], numbers: CompanyNumber[] = []): EmergencyNumber[] {
  const found = new Map<CompanyNumber, EmergencyNumber>();
  for (const contract of contracts) {
    const { codeCie, libelle1Contrat: label, systemeOrigine } = contract;
    const number = numbers.find(
      ({ company, origin, products }) => company === codeCie && origin === systemeOrigine && products.includes(productCode(contract)),
    );
    if (number && !found.has(number)) {
      found.set(number, { type, icon: number.icon, phone: number.phone, label, labelKey: number.labelKey });
    }
  }
  return [...found.values()];
}

function ofFamily(type: string, contracts: readonly Contract[], network: string): EmergencyNumber[] {
  if (type === 'habitation') return ofCompanies(type, contracts, HOMES_BY_NETWORK[network]);
  if (type === 'sante') return ofCompanies(type, contracts, HEALTH);
  if (type === 'prevoyance') return ofCompanies(type, contracts, PROVIDENT);
  const number = BY_FAMILY[type];
  return number ? [{ type, label: contracts[0].libelle1Contrat, ...number }] : [];
}

/** Adds the breakdown service after the number for vehicles. */
function withBreakdown(numbers: EmergencyNumber[]): EmergencyNumber[] {
  const last = numbers.findLastIndex(({ phone }) => phone === MOTOR.phone);
  return last < 0 ? numbers : numbers.toSpliced(last + 1, 0, BREAKDOWN);
}

/**
 * Returns the emergency numbers for the customer's active contracts. The list is never empty: visitors, and customers whose contracts have
 * no number, get general ones. Beside other numbers, a home without a number of its own gets the general one of the network. `network`: the
 * sales network that serves the customer.
 */
export function emergencyNumbers(contracts: readonly Contract[], network: string, hasDigitalProtection: boolean): EmergencyNumber[] {
  const families = hasDigitalProtection ? [...EMERGENCY_FAMILIES, DIGITAL_FAMILY] : EMERGENCY_FAMILIES;
  const generalHome = { ...HOME, type: 'habitation', phone: HOMES_BY_NETWORK[network]?.[0].phone ?? HOME.phone };
  const numbers = families.flatMap((family) => {
    const own = contracts.filter((contract) => familyOf(contract) === family);
    return own.length ? ofFamily(family, own, network) : [];
  });
  if (!numbers.length) return withBreakdown([generalHome, { type: 'auto-moto', ...MOTOR }]);
  const home = contracts.find((contract) => familyOf(contract) === generalHome.type);
  if (home && !numbers.some(({ type }) => type === generalHome.type)) {
    numbers.push({ ...generalHome, label: home.libelle1Contrat });
    numbers.sort((one, other) => families.indexOf(one.type) - families.indexOf(other.type));
  }
  return withBreakdown(numbers);
}
