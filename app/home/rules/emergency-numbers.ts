import type { Contract } from 'app/contracts/api/customer-records';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { productCode } from 'app/contracts/rules/matches-product';
import { EMERGENCY_FAMILIES } from 'app/contracts/rules/product-family';
import { NetworkType } from './network-types';

/** Whom to call: `label` names the insurance, `labelKey` is its translation key where no contract does. */
export interface EmergencyNumber {
  type: string;
  icon: string;
  /** Not there for the breakdown service, which is a site. */
  phone?: string;
  label?: string;
  labelKey?: string;
}

const ASSISTANCE = '01 99 00 30 30';
const LEGAL_PROTECTION = '01 99 00 20 50';
const DIGITAL_PROTECTION = '03 53 01 40 40';

const DIGITAL_FAMILY = 'protection-numerique';
const MOTOR_FAMILIES = ['auto-moto', 'auto-moto-pro'];
const BREAKDOWN: EmergencyNumber = { type: 'depannage', icon: 'c03-tow-truck', labelKey: 'emergency.breakdown.label' };

const HOME = { icon: 'a74-house', phone: ASSISTANCE, labelKey: 'emergency.habitation.type.label' };
/** For those whom the insurer's employees serve. */
const EMPLOYEES_HOME = { ...HOME, phone: '01 99 00 30 60' };
const MOTOR = { icon: 'a09-car-insurance', phone: ASSISTANCE, labelKey: 'emergency.auto.type.label' };

/** Families whose contracts all have the same number. */
const BY_FAMILY: Partial<Record<string, Pick<EmergencyNumber, 'icon' | 'phone' | 'labelKey'>>> = {
  'auto-moto': MOTOR,
  'auto-moto-pro': { icon: 'a09-car-insurance', phone: ASSISTANCE },
  habitation: HOME,
  'accidents-vie': { icon: 'a35-person-stuck', phone: ASSISTANCE },
  dependance: { icon: 'b12-pension', phone: ASSISTANCE },
  'protection-juridique': { icon: 'd04-legal-expenses', phone: LEGAL_PROTECTION },
  'protection-juridique-pro': { icon: 'd04-legal-expenses', phone: LEGAL_PROTECTION },
  'assurance-animaux-compagnie': { icon: 'a14-pet-insurance', phone: ASSISTANCE },
  'assurance-chiens-chats': { icon: 'a14-pet-insurance', phone: ASSISTANCE },
  obseques: { icon: 'b01-funeral-insurance', phone: ASSISTANCE },
  [DIGITAL_FAMILY]: { icon: 'z22-engineering', phone: DIGITAL_PROTECTION },
};

/** Some products of a company have a number; `origin` is the back office that manages them. */
interface CompanyNumber {
  company: string;
  origin: string;
  products: string[];
  icon: string;
  phone: string;
}

const codes = (list: string) => list.split(' ');

const HEALTH: CompanyNumber[] = [
  {
    company: '01',
    origin: '10',
    products: codes('2806 2807 2808 288A 288B 288C 288D 288E 288F 2881 2882 2883 2884 2885 2891 2892 2893 2894 2895 2896'),
    icon: 'b02-health-insurance',
    phone: ASSISTANCE,
  },
  { company: '67', origin: '11', products: ['316'], icon: 'b02-health-insurance', phone: ASSISTANCE },
];

const PROVIDENT: CompanyNumber[] = [
  { company: '67', origin: '11', products: codes('875 876 877'), icon: 'a80-term-plan', phone: ASSISTANCE },
];

/** One for each company, named by its first contract. */
function ofCompanies(type: string, contracts: readonly Contract[], numbers: CompanyNumber[]): EmergencyNumber[] {
  const found = new Map<CompanyNumber, EmergencyNumber>();
  for (const contract of contracts) {
    const { codeCie, libelle1Contrat: label, systemeOrigine } = contract;
    const number = numbers.find(
      ({ company, origin, products }) => company === codeCie && origin === systemeOrigine && products.includes(productCode(contract)),
    );
    if (number && !found.has(number)) found.set(number, { type, icon: number.icon, phone: number.phone, label });
  }
  return [...found.values()];
}

function ofFamily(type: string, contracts: readonly Contract[], network: string): EmergencyNumber[] {
  if (type === 'sante') return ofCompanies(type, contracts, HEALTH);
  if (type === 'prevoyance') return ofCompanies(type, contracts, PROVIDENT);
  const number = type === 'habitation' && network === NetworkType.EMPLOYEE ? EMPLOYEES_HOME : BY_FAMILY[type];
  return number ? [{ type, label: contracts[0].libelle1Contrat, ...number }] : [];
}

/** Help on the road follows the numbers for vehicles. */
function withBreakdown(numbers: EmergencyNumber[]): EmergencyNumber[] {
  const last = numbers.findLastIndex(({ type }) => MOTOR_FAMILIES.includes(type));
  return last < 0 ? numbers : numbers.toSpliced(last + 1, 0, BREAKDOWN);
}

const GENERAL_NUMBERS = withBreakdown([
  { type: 'habitation', ...HOME },
  { type: 'auto-moto', ...MOTOR },
]);

/**
 * For the holder of these active contracts; where none of them has a number, and for visitors, general ones: nobody in need finds an empty
 * page. `network`: through which the customer is served.
 */
export function emergencyNumbers(contracts: readonly Contract[], network: string, hasDigitalProtection: boolean): EmergencyNumber[] {
  const families = hasDigitalProtection ? [...EMERGENCY_FAMILIES, DIGITAL_FAMILY] : EMERGENCY_FAMILIES;
  const numbers = families.flatMap((family) => {
    const own = contracts.filter((contract) => familyOf(contract) === family);
    return own.length ? ofFamily(family, own, network) : [];
  });
  return numbers.length ? withBreakdown(numbers) : GENERAL_NUMBERS;
}
