/*
 * Derives what screens need to know about the customer from three sources: the global view in
 * `CustomerInfoState`, the separately loaded parts under `CUSTOMER_PROFILE`, and the user info of
 * `AuthenticationState`. Small selectors pick out one part, and others combine them, so results
 * are computed again only when their inputs change. Functions that take a number, a code or a
 * translator create a new selector at each call, which remembers only its own result. Several
 * selectors replace missing data with an empty list or false, so their results don't tell whether
 * the data were there.
 */
import { StateToken, createSelector } from '@ngxs/store';
import type { UserInfo } from 'app/authentication/api/user-info';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { getActiveProposition } from 'app/contracts/rules/active-proposition';
import { AnnuityDematChannel } from 'app/contracts/rules/annuity-codes';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { phoneLink } from 'app/core/formats/string-utils';
import type { Translator } from 'app/core/i18n/translator';
import { LoadStatus, WithLoads, loadStatus } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import { TextRun, buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { NetworkType, UserProfileType } from 'app/home/rules/network-types';
import type { Annuity, ClientReferent, Contract, Intermediary, Network, VisionClient } from '../api/customer-records';
import type { BankDetails, ContactInformation, DematerializationStatus, PostalAddress } from '../api/personal-data-records';
import type { Proposition, PropositionList } from '../api/proposition-records';
import { CustomerInfoState } from './customer-info.state';

/** The customer's data that aren't part of the global view (`VisionClient`). */
export interface CustomerProfileStateModel extends WithLoads {
  /**
   * This part and the three below are undefined while they aren't held. `profileStatus` tells how
   * far their loading has come.
   */
  contactInformation?: ContactInformation;
  dematerialization?: DematerializationStatus;
  address?: PostalAddress;
  bankDetails?: BankDetails;
  /** Proposals by the number of the savings contract. */
  proposition: Record<string, PropositionList>;
}

/**
 * The state class that holds the profile must be declared with this token, or the selectors built
 * on it find no data.
 */
export const CUSTOMER_PROFILE = new StateToken<CustomerProfileStateModel>('customer_profile');
const select = selectorOf(CUSTOMER_PROFILE);

/**
 * Runs as soon as this module is loaded, so the class must exist by then. An import cycle that
 * reaches this line first would fail here.
 */
const { visionClient, viewStatus, customerInfo, contracts } = CustomerInfoState;

// The global view

/** Load status of the customer's contracts, for pages that may open before they are loaded. */
export const contractsStatus = createSelector([contracts, viewStatus], (held: Contract[] | undefined, status: LoadStatus): LoadStatus => {
  // Contracts that are already held count as loaded whatever the view's status is, so loading the
  // view again doesn't hide them. This includes an empty list.
  if (held) return 'loaded';
  // A page that opens before the request has begun is told to wait. The selector itself starts no
  // request.
  return status === 'none' ? 'loading' : status;
});

export const modificationInfosPerso = createSelector([visionClient], (view: VisionClient): boolean => !!view.modificationInfosPerso);

export const annuities = createSelector([visionClient], ({ listeRentes }: VisionClient): Annuity[] => listeRentes ?? []);

/**
 * A missing `active` flag counts as inactive, so each annuity is in exactly one of the two groups.
 * Without a channel, all annuities of the group pass; with one, an annuity that has no
 * `dematFiliere` is left out.
 */
const annuitiesThat = (isActive: boolean, channel?: AnnuityDematChannel) =>
  createSelector([annuities], (all: Annuity[]): Annuity[] =>
    all.filter(({ active, dematFiliere }) => !!active === isActive && (!channel || dematFiliere === channel)),
  );
export const activeAnnuities = annuitiesThat(true);
export const inactiveAnnuities = annuitiesThat(false);
export const activeIardAnnuities = annuitiesThat(true, AnnuityDematChannel.IARD_DEMAT_ANNUITY);
export const inactiveIardAnnuities = annuitiesThat(false, AnnuityDematChannel.IARD_DEMAT_ANNUITY);
export const activeRetirementAnnuities = annuitiesThat(true, AnnuityDematChannel.RETIREMENT_DEMAT_ANNUITY);
export const inactiveRetirementAnnuities = annuitiesThat(false, AnnuityDematChannel.RETIREMENT_DEMAT_ANNUITY);

export const intermediaries = createSelector([visionClient], (view: VisionClient): Intermediary[] => view.listeIntermediaires ?? []);
/**
 * The check of `code` matters because an intermediary may lack a code, too: undefined would
 * otherwise match undefined and return the wrong office.
 */
export const intermediary = (code: string | undefined) =>
  createSelector([intermediaries], (all: Intermediary[]) => all.find(({ codeIntermediaire }) => !!code && codeIntermediaire === code));

/** Returns the annuity that a contract has become. If there are several, a running one comes first. */
export const annuityOfContract = (number: string) =>
  createSelector([annuities], (all: Annuity[]): Annuity | undefined => {
    const own = all.filter(({ idContrat }) => idContrat === number);
    // For an ended annuity followed by a running one, this returns the second. If none is running,
    // the first in the back end's order is taken, and an empty list gives undefined.
    return own.find(({ active }) => active) ?? own[0];
  });

/** Returns the contract as the back end sent it. The list that customers see is in `contract.selectors.ts`. */
export const contractByNumContract = (number: string) =>
  createSelector([contracts], (all: Contract[] | undefined) => all?.find(({ numero }) => numero === number));

// The customer

/** Whether the customer is an employee of the insurer's group. */
export const isCollaborator = createSelector([customerInfo], (customer: ClientReferent) => !!customer.donneesAffilie?.flagAffilieUES);

/**
 * Takes the network from the user info, not from the customer's record, so the result doesn't
 * depend on the global view. Without a user, it is false.
 */
const isFromNetwork = (network: NetworkType) =>
  createSelector([AuthenticationState.userInfo], (user: UserInfo | undefined): boolean => user?.reseau === network);
export const isFromCollaboratorNetwork = isFromNetwork(NetworkType.COLLABORATOR);
/** Whether the customer belongs to the salaried advisers' network. If so, the texts name the adviser as the customer's contact. */
export const isFromEmployeeNetwork = isFromNetwork(NetworkType.EMPLOYEE);
export const isFromBrokerNetwork = isFromNetwork(NetworkType.BROKER);

/**
 * Both conditions must hold, and they come from different sources: the network from the user info,
 * the flag from the customer's record.
 */
export const isCollaboratorOrvantis = createSelector(
  [isFromCollaboratorNetwork, isCollaborator],
  (isFromCollaborators: boolean, isOfGroup: boolean) => isFromCollaborators && isOfGroup,
);

/**
 * The empty object lets the selectors below destructure without a check, so each gives undefined
 * if there is no personal situation.
 */
const situation = createSelector([customerInfo], (customer: ClientReferent) => customer.infosGeneralesClient?.situationPerso ?? {});
export const maritalStatus = createSelector([situation], ({ situationMaritale }) => situationMaritale);
export const housingQuality = createSelector([situation], ({ codeQualiteOccupant }) => codeQualiteOccupant);
export const profession = createSelector([situation], ({ codeProfession }) => codeProfession);
export const homeIncome = createSelector([situation], ({ codeTrancheRevenu }) => codeTrancheRevenu);
export const childrenCount = createSelector([situation], ({ nbEnfants }) => nbEnfants);

/** Whether the customer is older than fifty, and a private person or a professional. */
export const isSenior = createSelector([customerInfo], ({ infosGeneralesClient }: ClientReferent): boolean => {
  // The comparison is strict: for a birth on 15 March 1970, the result is still false on 15 March
  // 2020 and becomes true the day after. Without a birth date, `fifty` is undefined and the
  // customer doesn't count as senior.
  const fifty = CalendarDate.read(infosGeneralesClient?.dateNaissance)?.plus({ years: 50 });
  const { PART, PRO } = UserProfileType;
  return !!fifty && fifty < CalendarDate.today() && [PART, PRO].some((profile) => profile === infosGeneralesClient?.profil);
});

export const network = createSelector(
  [customerInfo],
  (customer: ClientReferent): Network | undefined => customer.infosGeneralesClient?.reseau,
);

/**
 * Looks at the network in the customer's record, whereas `isFromEmployeeNetwork` looks at the user
 * info. A missing network matches neither type.
 */
export const isAgentOrEmployeeNetwork = createSelector([network], (held: Network | undefined): boolean =>
  [NetworkType.AGENT, NetworkType.EMPLOYEE].some((one) => one === held?.libelle),
);

// Home assistance

const EMPLOYEE_ASSISTANCE_PHONE = '01.99.00.30.60';
const ASSISTANCE_PHONE = '01.99.00.30.30';

/**
 * Any network other than the employees' one gets the general number, and so does a customer whose
 * network is missing.
 */
export const numeroTelAssistanceMRH = createSelector([network], (held: Network | undefined): string =>
  held?.libelle === NetworkType.EMPLOYEE ? EMPLOYEE_ASSISTANCE_PHONE : ASSISTANCE_PHONE,
);

/** Returns the sentence with the phone number of the home assistance, in the parts that a contact row needs. */
export const assistanceBlockMRH = (translate: Translator) =>
  createSelector([numeroTelAssistanceMRH], (phone: string): TextRun[] => [
    buildListItemWithUrl(translate('contract.assistance.text'), '', false),
    buildListItemWithUrl(phone, phoneLink(phone), true),
    buildListItemWithUrl('', '', false),
  ]);

// The profile

const held = <Field extends keyof CustomerProfileStateModel>(field: Field) =>
  select((profile): CustomerProfileStateModel[Field] => profile[field]);
export const contactInformation = held('contactInformation');
export const dematerializationStatus = held('dematerialization');
export const address = held('address');
export const bankDetails = held('bankDetails');
export const propositions = held('proposition');

/** Returns the load status of this part of the profile. */
export const profileStatus = (field: 'contactInformation' | 'dematerialization' | 'address' | 'bankDetails') =>
  select((profile) => loadStatus(profile, field));

/** Whether the insurer itself manages the customer's contracts. */
export const isInDirectManagement = createSelector(
  [contactInformation],
  (information: ContactInformation | undefined) => information?.statutGestion === 'DIRECTE',
);

/**
 * Proposals are stored by contract number, and a contract without an entry passes undefined on.
 * The selectors below therefore can't tell proposals that haven't been loaded from a contract
 * without an active one.
 */
const activeProposition = (contractNumber: string) =>
  createSelector([propositions], (all: Record<string, PropositionList>) => getActiveProposition(all[contractNumber]?.propositions));
/**
 * `Boolean` serves as the function of the selector: a proposal becomes true, undefined becomes
 * false.
 */
export const hasPropositionToValidate = (contractNumber: string) => createSelector([activeProposition(contractNumber)], Boolean);
/**
 * Stays undefined without an active proposal; otherwise the first name comes before the last name.
 */
export const propositionIntermediaryName = (contractNumber: string) =>
  createSelector(
    [activeProposition(contractNumber)],
    (active: Proposition | undefined) => active && `${active.prenomConseiller} ${active.nomConseiller}`,
  );
/**
 * Gives the date as it was received, in the form "YYYY-MM-DD", unlike the "DDMMYYYY" dates of the
 * global view. The caller has to format it.
 */
export const propositionExpiration = (contractNumber: string) =>
  createSelector([activeProposition(contractNumber)], (active: Proposition | undefined) => active?.dateExpiration);
