import { CLAIMS_ROUTE, CONTACT_ROUTE } from 'app/core/app-constants';
import { CLAIM_CONTACT_ROUTE, CLAIM_GOODS_DECLARATION_PATH, CLAIM_INSURED_INFO_PATH } from 'app/core/area-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import { ABOUT_GOODS } from 'app/home/rules/about-goods';
import { createFastURL } from 'app/online-forms/rules/fast-helper';
import {
  ACTIVE_AFFILIATION_SUFFIX,
  FAST_CSD_NOT_OVERLOADED_SUFFIX,
  FAST_CSD_OVERLOADED_SUFFIX,
  FAST_FORMS_BY_PRODUCT_FAMILY,
  FAST_OVERLOADED_RETIREMENT_CSD_BY_COMPANY,
  FormSections,
  TERMINATED_AFFILIATION_SUFFIX,
  UNDER_DELEGATED_MANAGEMENT_SUFFIX,
  UNDER_DIRECT_MANAGEMENT_SUFFIX,
} from 'app/online-forms/rules/form-tables';
import type { ContractDetail, ContractDetailAnswer, ContractVehicle } from '../api/contract-detail-records';
import type { RetirementGeneralContractDetails } from '../api/retirement-records';
import { AnnuityStatusCode } from './annuity-codes';
import * as codes from './contract-codes';
import { FAMILY_ORDER_AND_ICONS } from './family-display';
import * as group from './group-contracts';
import { matchesProduct, productCode } from './matches-product';
import * as families from './product-family';

type Test = (contract: Contract) => boolean;

export const familyOf = ({ categorieFamille }: Contract): string => categorieFamille?.familleProduit ?? '';

const isOneOf =
  (list: readonly string[]): Test =>
  (contract) =>
    list.includes(familyOf(contract));

/** Returns the first number in a text such as "1 234,56 €", or 0 if there is none. */
export function getContributionAmount(text: string | null | undefined): number {
  const [amount = '0'] = /\d+(\s\d{3}(?!\d))*(,\d+)?/.exec(text ?? '') ?? [];
  return Number(amount.replace(/\s/g, '').replace(',', '.'));
}

// Activity and affiliation

/** Returns whether the contract's termination date is today or earlier. */
const hasEnded: Test = ({ dateResiliation }) => {
  const end = CalendarDate.read(dateResiliation);
  return !!end && end <= CalendarDate.today();
};

/** Contrary to its name, returns whether the contract ended less than two years ago. */
export const isContractResiliatedMoreThan2YearsAgo: Test = (contract) =>
  hasEnded(contract) && CalendarDate.read(contract.dateResiliation)! > CalendarDate.today().plus({ years: -2 });

/** Returns whether the contract is running. The back end may still report a group contract as active after its end. */
export function isActiveContract(contract: Contract): boolean {
  if (!contract.actif) return false;
  if (contract.systemeOrigine !== group.COMPANY_ORIGIN_SYSTEM) return true;
  const { dateResiliation } = contract;
  const runs = !dateResiliation || (!!CalendarDate.read(dateResiliation) && !hasEnded(contract));
  return runs && group.isCompanyContract(group.COMPANY_CONTRACT_TYPES)(contract);
}

/**
 * Returns whether the contract is listed among the ended ones. Only contracts for health, retirement and provident cover (death, incapacity
 * and disability) can be, some of them for two years only. Other ended contracts aren't listed at all.
 */
export function isInactiveContract(contract: Contract): boolean {
  if (isActiveContract(contract)) return false;
  if (isPrevoyanceEmployeeEligible(contract)) return true;
  const isHealthOrProvident =
    contract.systemeOrigine === group.COMPANY_ORIGIN_SYSTEM
      ? group.isCompanyContract(group.COMPANY_CONTRACT_TYPES)(contract)
      : isOneOf(families.HEALTH_PREVOYANCE_FAMILIES)(contract);
  if (!isHealthOrProvident) return isRetirementDetailsEligible(contract) && !contract.actif;
  const isProvident = group.isCompanyContract(group.PREVOYANCE_CONTRACT_TYPES)(contract);
  return isProvident || !hasEnded(contract) || isContractResiliatedMoreThan2YearsAgo(contract);
}

export interface Badge {
  title: string;
  color: 'green' | 'orange' | 'gray';
}

export function getBadgeTitleAndColorForSummaryAndRetirement(contract: Contract): Badge {
  if (!isActiveContract(contract)) return { title: 'contract.badge.inactif', color: 'gray' };
  const isInReduction =
    isRetirementDetailsEligible(contract) && codes.RETIREMENT_CONTRACT_ORANGE_PASTIL.includes(contract.etatContrat ?? '');
  return isInReduction ? { title: 'contract.badge.in.reduction', color: 'orange' } : { title: 'contract.badge.actif', color: 'green' };
}

export function getBadgeTitleAndColorForAnnuity({ active, statutCode }: Annuity): Badge {
  if (!active) return { title: 'annuity.badge.finished', color: 'gray' };
  return statutCode === AnnuityStatusCode.ACTIF_DIFFEREE
    ? { title: 'annuity.badge.deferred', color: 'orange' }
    : { title: 'annuity.badge.active', color: 'green' };
}

// Management

/** Returns whether the customer can request reimbursements online. */
export const isHealthContractWithReimbursementCta: Test = (contract) =>
  isOneOf(['sante'])(contract) || (isOneOf(['sante-salarie'])(contract) && group.isContractUnderDirectManagement(contract));

/** Returns whether the customer can ask online what planned care will cost. */
export const isHealthContractWithQuotationCta: Test = (contract) =>
  isHealthContractWithReimbursementCta(contract) && isActiveContract(contract);

export const isHealthContractUnderDirectManagement: Test = (contract) =>
  isHealthContractWithReimbursementCta(contract) &&
  (isOneOf(['sante'])(contract) || group.AFFILIATE_HEALTH_CONTRACT_TYPES.includes(contract.contractType ?? ''));

/**
 * Returns a test for group health contracts managed by the insurer itself: either those sold under a collective agreement, or the others.
 */
const isAffiliatedByAgreement =
  (isAgreed: boolean): Test =>
  (contract) => {
    const isListed = Object.values(codes.COLLECTIVE_AGREEMENTS).flat().includes(productCode(contract));
    return (
      contract.systemeOrigine === group.COMPANY_ORIGIN_SYSTEM && isHealthContractUnderDirectManagement(contract) && isListed === isAgreed
    );
  };
export const isHealthContractAniAffiliated = isAffiliatedByAgreement(true);
export const isHealthContractNotAniAffiliated = isAffiliatedByAgreement(false);

// The page or document to which a contract leads

export const isAutoDetailsEligible = isOneOf(families.AUTO_DETAILS_FAMILIES);
export const isPetsDetailsEligible = isOneOf(families.PETS_FAMILIES);
export const isRetirementDetailsEligible = isOneOf(families.RETIREMENT_FAMILY);
export const isClaimsDeclarationEligible = isOneOf(families.CLAIMS_DECLARATION_FAMILIES);
export const isNeedAssistance = isOneOf(families.ASSISTANCE_FAMILIES);

export const isGoodsProDetailsEligible: Test = (contract) => matchesProduct(codes.GOODS_PRO_ELIGIBLE_PRODUCTS, contract);
export const isFundPerformanceAccessEligible: Test = (contract) => matchesProduct(codes.FUND_PERFORMANCE_ELIGIBLE_PRODUCTS, contract);
export const isFastOverloadedRetirementCsd: Test = (contract) => matchesProduct(FAST_OVERLOADED_RETIREMENT_CSD_BY_COMPANY, contract);

const isSavingsContract = isOneOf(families.SAVINGS_FAMILIES);
export const isWZSavingsEligible: Test = (contract) => isSavingsContract(contract) && contract.systemeOrigine === codes.WZ_ORIGIN_SYSTEM;
export const isRV3100SavingsEligible: Test = (contract) => isSavingsContract(contract) && !isWZSavingsEligible(contract);

export const isPrevoyanceEligible = group.isCompanyContract(['9']);
export const isCompanyHealthEligible = group.isCompanyContract(group.COMPANY_HEALTH_CONTRACT_TYPES);
export const isPrevoyanceEmployeeEligible: Test = (contract) =>
  isOneOf(['prevoyance-salarie'])(contract) && group.isCompanyContract(group.AFFILIATE_PREVOYANCE_CONTRACT_TYPES)(contract);

export function isEligibleDocumentsPriips(contract: Contract): boolean {
  const start = CalendarDate.read(contract.dateEffet);
  const isSoldWithDocument = !!start && start >= CalendarDate.read('01012018')!;
  return isSoldWithDocument && (isWZSavingsEligible(contract) || matchesProduct(codes.PRIIPS_ELIGIBLE_PRODUCTS, contract));
}

export const isIRDContractMigratedToFUE: Test = (contract) =>
  isOneOf(['habitation'])(contract) && codes.FUE_MIGRATED_HABITATION_CSD_LIST.includes(productCode(contract));

export const isHabitationFamilyPresent = (contracts: readonly Contract[]) => contracts.some(isOneOf(families.HABITATION_CLAIMS_FAMILIES));
export const isAutoFamilyPresent = (contracts: readonly Contract[]) =>
  contracts.some(isOneOf([...families.AUTO_FAMILIES, ...families.OTHER_VEHICLE_FAMILIES]));
export const isJuridicFamilyPresent = (contracts: readonly Contract[]) => contracts.some(isOneOf(families.LEGAL_PROTECTION_FAMILIES));
export const isOtherFamilyPresent = (contracts: readonly Contract[]) => !contracts.every(isClaimsDeclarationEligible);

/** Where the claims of a family are declared: an encoded path without a leading slash, and its query. */
export interface ClaimNavigation {
  url: string;
  queryParam: { famille: 'AUTO' | 'MRH' } | typeof ABOUT_GOODS | null;
}

export function getClaimNavigationUrl(family: string): ClaimNavigation {
  const declaration = `${CLAIMS_ROUTE}/${CLAIM_GOODS_DECLARATION_PATH}`;
  const places: [readonly string[], string, ClaimNavigation['queryParam']?][] = [
    [families.LEGAL_PROTECTION_FAMILIES, createFastURL('protection juridique', 'déclaration de sinistre protection juridique')],
    [families.OTHER_VEHICLE_FAMILIES, `${CLAIMS_ROUTE}/${CLAIM_INSURED_INFO_PATH}`],
    [families.AUTO_FAMILIES, declaration, { famille: 'AUTO' }],
    [families.HABITATION_CLAIMS_FAMILIES, declaration, { famille: 'MRH' }],
    [families.COMPENSATION_CONTACT_FAMILIES, `${CLAIMS_ROUTE}/${CLAIM_CONTACT_ROUTE}`],
  ];
  const [, url, queryParam = null] = places.find(([list]) => list.includes(family)) ?? [[], CONTACT_ROUTE, ABOUT_GOODS];
  return { url, queryParam };
}

/**
 * Returns whether the contract is active, not reduced and open to online actions. Only then does it have operations, funds and projections.
 */
export const isRunningRetirement = (contract: Contract, general: RetirementGeneralContractDetails | undefined): boolean =>
  !!contract.actif && !!general && general.role !== codes.RETIREMENT_NO_ACTION_ROLE && !general.reduitContrat;

// Online request forms

/** Returns the forms offered on a contract's page. */
export function formsOfContract(contract: Contract): FormSections {
  const family = familyOf(contract);
  const overload = isFastOverloadedRetirementCsd(contract) ? FAST_CSD_OVERLOADED_SUFFIX : FAST_CSD_NOT_OVERLOADED_SUFFIX;
  const keys = [family, family + managementSuffix(contract), family + overload];
  return keys.map((key) => FAST_FORMS_BY_PRODUCT_FAMILY[key]).find(Boolean) ?? {};
}

/** Returns the forms offered on the page of an employee's provident membership. */
export const formsOfAffiliation = (contract: Contract): FormSections =>
  FAST_FORMS_BY_PRODUCT_FAMILY[familyOf(contract) + managementSuffix(contract) + getPrevoyanceContractActiveAffiliationStatus(contract)] ??
  {};

const managementSuffix = (contract: Contract) =>
  group.isContractUnderDirectManagement(contract) ? UNDER_DIRECT_MANAGEMENT_SUFFIX : UNDER_DELEGATED_MANAGEMENT_SUFFIX;

export const getPrevoyanceContractActiveAffiliationStatus = (contract: Contract): string =>
  isOneOf(['prevoyance-salarie'])(contract) && isActiveContract(contract) ? ACTIVE_AFFILIATION_SUFFIX : TERMINATED_AFFILIATION_SUFFIX;

// The list of contracts

const display = (family: string) => FAMILY_ORDER_AND_ICONS[family] ?? FAMILY_ORDER_AND_ICONS['autres-contacts']!;

export const getFamilyOrder = (family: string): string => display(family).order;

/** Returns the icon of a product family or of a vehicle type. */
export const getIconByFamily = (family: string): string => display(family).icon;

/** Returns the translation key of the line with the contract's number. */
export const getContractDetail = (family: string): string =>
  families.ADHESION_NUMBER_FAMILIES.includes(family) ? 'contract.adhesionNumber' : 'contracts.contractNumber';

const compare = (one: string | number, other: string | number) => (one < other ? -1 : one > other ? 1 : 0);

const LONG_AGO = -1e6;
/** Sorts contracts by date of effect, latest first. Those without one come last. */
const byLatestEffect = (one: Contract, other: Contract) =>
  compare(Number(CalendarDate.read(other.dateEffet) ?? LONG_AGO), Number(CalendarDate.read(one.dateEffet) ?? LONG_AGO));

/** Returns a copy sorted by family, with the latest contract of each family first. */
export const sortContracts = (contracts: readonly Contract[]): Contract[] =>
  [...contracts].sort((one, other) => {
    const [family, otherFamily] = [familyOf(one), familyOf(other)];
    return compare(getFamilyOrder(family), getFamilyOrder(otherFamily)) || compare(family, otherFamily) || byLatestEffect(one, other);
  });

/**
 * Removes duplicates among the group contracts for health: keeps those of the customer's company and a single one that insures the
 * customer. Ended ones are kept only if none is active.
 */
export function deleteDuplicateHealthContract(contracts: readonly Contract[], isCollaborator: boolean): Contract[] {
  const isAffiliateHealth = group.isCompanyContract(group.AFFILIATE_HEALTH_CONTRACT_TYPES);
  const others = contracts.filter((contract) => !isAffiliateHealth(contract) && !isCompanyHealthEligible(contract));
  const preference = ({ contractType = '' }: Contract) => group.AFFILIATE_HEALTH_CONTRACT_TYPES.indexOf(contractType);
  // The number decides last, as the back end may send the contracts in another order each time.
  const affiliations = runningOrEnded(contracts.filter(isAffiliateHealth)).sort(
    (one, other) => preference(one) - preference(other) || byLatestEffect(one, other) || compare(one.numero, other.numero),
  );
  const isOfStaff: Test = ({ contractType, numero }) => contractType === '1' && numero.startsWith('AFGS');
  const shown =
    (isCollaborator && affiliations.find(isOfStaff)) || affiliations.find(isHealthContractUnderDirectManagement) || affiliations[0];
  return [...runningOrEnded(contracts.filter(isCompanyHealthEligible)).sort(byLatestEffect), ...others, ...(shown ? [shown] : [])];
}

function runningOrEnded(contracts: Contract[]): Contract[] {
  const running = contracts.filter(isActiveContract);
  return running.length ? running : contracts.filter(isInactiveContract);
}

// Details

/**
 * Returns the details with the contract's number, by which they are found later. Their general part is always in `informationGenerale`,
 * whichever name the answer uses.
 */
export function setContractNumberOfDetail(detail: ContractDetailAnswer, { numero }: Contract): ContractDetail {
  const informationGenerale = detail.informationGenerales ?? detail.informationGenerale;
  return { ...detail, informationGenerale: { ...informationGenerale, contract: { ...informationGenerale?.contract, numero } } };
}

export type TypedVehicle = ContractVehicle & { type: string };

export function getVehiclesFromContractDetail(detail: ContractDetail): TypedVehicle[] {
  const typed = (type: string, vehicles?: ContractVehicle[] | null) => (vehicles ?? []).map((vehicle) => ({ ...vehicle, type }));
  return [
    ...typed(codes.VEHICLE_TYPE_TWO_WHEELS, detail.vehiculeDeuxRoues),
    ...typed(codes.VEHICLE_TYPE_FOUR_WHEELS, detail.vehiculeQuatreRoues),
    ...typed(codes.VEHICLE_TYPE_CARAVAN, detail.caravanes),
    ...typed(codes.VEHICLE_TYPE_TRAILER, detail.remorques),
  ];
}
