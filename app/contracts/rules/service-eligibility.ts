/*
 * Decides which services a customer is offered and which contact cards are shown. The service
 * rules are small tests on the whole customer view, joined by `all`, and some rules are built on
 * others, so a change to one can reach several services. The wellness programme also searches the
 * duplicate records of the customer. The contact rules take contracts, customer and intermediary
 * separately and often require an explicit false, so that unknown data isn't read as a no.
 */
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { AffiliateData, ClientReferent, Contract, Intermediary, VisionClient } from 'app/customer/api/customer-records';
import { NetworkType } from 'app/home/rules/network-types';
import { PulsariaStatus } from 'app/services/rules/pulsaria-status';
import { CYBER_PROTECTION_START_DATE, IARD_ORIGIN_SYSTEM } from './contract-codes';
import { familyOf, isActiveContract } from './contract-helper';
import { COMPANY_CONTRACT_TYPES, COMPANY_ORIGIN_SYSTEM, isCompanyContract } from './group-contracts';
import { productCode } from './matches-product';
import { HEALTH_FAMILIES } from './product-family';

type Test = (view: VisionClient) => boolean;

/**
 * Stops at the first test that fails. As the result is a test itself, combined rules can be
 * combined again.
 */
const all =
  (...tests: Test[]): Test =>
  (view) =>
    tests.every((test) => test(view));

/**
 * A missing profile is read as an empty text, which no caller lists, so the test fails.
 */
const hasProfile =
  (...profiles: string[]): Test =>
  ({ clientReferent }) =>
    profiles.includes(clientReferent.infosGeneralesClient?.profil ?? '');

const hasNetwork =
  (...networks: string[]): Test =>
  ({ clientReferent }) =>
    networks.includes(networkOf(clientReferent));

/**
 * A missing network and an empty label both give an empty text, which hasContactServiceClient
 * takes as having no network.
 */
const networkOf = ({ infosGeneralesClient }: ClientReferent) => infosGeneralesClient?.reseau?.libelle ?? '';

/**
 * One and the same contract has to be active and pass the test. Without a list of contracts the
 * answer is false.
 */
const hasActiveContract =
  (test: (contract: Contract) => boolean = () => true): Test =>
  ({ listeContrats }) =>
    !!listeContrats?.some((contract) => isActiveContract(contract) && test(contract));

const isHealth = (contract: Contract) => HEALTH_FAMILIES.includes(familyOf(contract));

export const hasActiveHealthContract = hasActiveContract(isHealth);

/**
 * Unknown employer data counts as not delegated here, whereas hasTQRContract needs an explicit
 * false.
 */
const isNotDelegated: Test = ({ clientReferent }) => !clientReferent.donneesAffilie?.gestionDeleguee;

// Services

export const isFoundItServiceEligible = hasProfile('PRO', 'PART');
export const isTeleconsultationIndividualEligible = all(hasProfile('PRO', 'PART'), hasActiveHealthContract);
export const isTeleconsultationCompanyEligible = all(hasProfile('PE'), hasActiveHealthContract);
/**
 * Builds on the rule for teleconsultation, so a change to the profiles or contracts there also
 * applies to the white card.
 */
export const isWhiteCardIndividualEligible = all(isTeleconsultationIndividualEligible, isNotDelegated);
export const isWhiteCardCompanyEligible = all(isTeleconsultationCompanyEligible, isNotDelegated);

const { AGENT, EMPLOYEE, DIRECT, PMC_IARD, COLLABORATOR, BROKER } = NetworkType;

/**
 * An active contract of any family is enough, not just one for health.
 */
export const isTogetherRiskwellEligible = all(
  hasNetwork(AGENT, EMPLOYEE, DIRECT, PMC_IARD, COLLABORATOR, BROKER),
  hasProfile('PART'),
  hasActiveContract(),
);
/**
 * This is the same function, so both offers change together.
 */
export const isVerisureRemoteMonitoringEligible = isTogetherRiskwellEligible;

const isDigitalProtection =
  (...codes: string[]) =>
  (contract: Contract) =>
    contract.systemeOrigine === IARD_ORIGIN_SYSTEM && contract.codeCie === '01' && codes.includes(productCode(contract));

const givesAccess = ({ dateEffet }: Contract) => {
  const start = CalendarDate.read(dateEffet);
  // The start day itself counts. A contract without a readable date gives no access.
  return !!start && start >= CalendarDate.read(CYBER_PROTECTION_START_DATE)!;
};

/**
 * Has no condition on the start date, unlike the protection below.
 */
export const isCyberPreventionEligible = all(hasProfile('PE'), hasActiveContract(isDigitalProtection('263A')));
/**
 * Both conditions are in one callback so that a single contract must meet them. As two separate
 * tests, an old protection contract and a recent contract of another kind would pass together.
 */
export const isCyberProtectionEligible = all(
  hasProfile('PART'),
  hasActiveContract((contract) => isDigitalProtection('256A', '256B')(contract) && givesAccess(contract)),
);

// The wellness programme

/** Returns the data about insurance through an employer from all records of the customer. */
const affiliations = ({ clientReferent, listeClientsDoublons }: VisionClient): AffiliateData[] =>
  [clientReferent, ...(listeClientsDoublons ?? [])].flatMap(({ donneesAffilie }) => donneesAffilie ?? []);

/**
 * An employer alone isn't enough: the company's status must be active too, or have a cancellation
 * still in progress.
 */
export const isPulsariaDataAffiliateEligible = ({ idsRceEntreprisesAffilie, statutPulsariaEntreprise }: AffiliateData): boolean =>
  !!idsRceEntreprisesAffilie?.length &&
  (statutPulsariaEntreprise === PulsariaStatus.Active || statutPulsariaEntreprise === PulsariaStatus.CancellationInProgress);

const isCompanyDataEligible = ({ eligiblePulsariaEntreprise }: AffiliateData) => !!eligiblePulsariaEntreprise;

/**
 * The profile comes from the main record only, while the employer data may come from any
 * duplicate.
 */
export const isPulsariaAffiliateEligible = all(hasProfile('PART'), (view) => affiliations(view).some(isPulsariaDataAffiliateEligible));
export const isPulsariaCompanyEligible = all(hasProfile('ENT', 'PE'), (view) => affiliations(view).some(isCompanyDataEligible));

type Status = 'statutPulsariaAffilie' | 'statutPulsariaEntreprise';

function statusIn({ clientReferent, listeClientsDoublons }: VisionClient, isEligible: (data: AffiliateData) => boolean, status: Status) {
  const eligible = ({ donneesAffilie }: Pick<ClientReferent, 'donneesAffilie'>) =>
    donneesAffilie && isEligible(donneesAffilie) ? donneesAffilie : undefined;
  // The customer's own record comes first, then the first eligible duplicate. If the own record is
  // eligible but has no status, or 0, the duplicate's status is used. With an own record that
  // isn't eligible and duplicates without data and with status 3, the result is 3.
  return eligible(clientReferent)?.[status] || listeClientsDoublons?.map(eligible).find(Boolean)?.[status] || undefined;
}

/**
 * Looks at the employer data and not at the profile, so having a status doesn't imply that
 * isPulsariaAffiliateEligible is true.
 */
export const getPulsariaAffiliateActivationStatus = (view: VisionClient): number | undefined =>
  statusIn(view, isPulsariaDataAffiliateEligible, 'statutPulsariaAffilie');

export const getPulsariaCompanyActivationStatus = (view: VisionClient): number | undefined =>
  statusIn(view, isCompanyDataEligible, 'statutPulsariaEntreprise');

// Cards of the contact page

/** Returns whether the customer's intermediary can be contacted about the contracts. */
export function hasContractEligibleForContact(
  contracts: readonly Contract[],
  { donneesAffilie, conseillerCommercial }: ClientReferent,
  { reseau, bureau, email }: Intermediary,
): boolean {
  // Contracts from the company system count only if they are of one of the listed types. Those
  // from other systems always count.
  const isManagedHere = (contract: Contract) =>
    contract.systemeOrigine !== COMPANY_ORIGIN_SYSTEM || isCompanyContract(COMPANY_CONTRACT_TYPES)(contract);
  // The email is the intermediary's and replaces a missing mobile number, but the adviser's name
  // is needed in either case.
  const hasAdviser = !!conseillerCommercial?.nom && !!(conseillerCommercial.telephoneMobile || email);
  // An unknown affiliation refuses the contact, as does an empty list of contracts. Only the
  // salaried network needs a known adviser; for the others a network label and an office are
  // enough.
  return (
    donneesAffilie?.flagAffilieUES === false &&
    contracts.some(isManagedHere) &&
    !!reseau?.libelle &&
    (reseau.libelle !== NetworkType.EMPLOYEE || hasAdviser) &&
    !!bureau
  );
}

/** Returns whether the group's own centre manages the customer's health contracts. */
export const hasTQRContract = (contracts: readonly Contract[], { donneesAffilie }: ClientReferent): boolean =>
  contracts.some(isHealth) && donneesAffilie?.gestionDeleguee === false;

/**
 * False for an empty list, since `every` is true when there is nothing to check.
 */
export const hasOtherThanHealthContracts = (contracts: readonly Contract[]): boolean => !contracts.every(isHealth);

/**
 * Compares with the one family "sante" instead of using isHealth, so the other health families
 * don't count.
 */
export const hasIndividualHealthContract = (contracts: readonly Contract[]): boolean =>
  contracts.some((contract) => familyOf(contract) === 'sante' && contract.systemeOrigine !== COMPANY_ORIGIN_SYSTEM);

/**
 * Returns whether the customer service is offered besides other contacts. This is so for customers without a sales network or without an
 * intermediary's office. It is also so for customers with a salaried adviser who don't work for the insurer's group.
 */
export function hasContactServiceClient(customer: ClientReferent, intermediary: Intermediary | undefined): boolean {
  const network = networkOf(customer);
  // The flag must be an explicit false. If the affiliation is unknown, a salaried network alone
  // doesn't bring up the customer service.
  const isEmployee = network === NetworkType.EMPLOYEE && customer.donneesAffilie?.flagAffilieUES === false;
  return isEmployee || !network || !intermediary?.bureau;
}
