import { CalendarDate } from 'app/core/formats/calendar-date';
import type * as records from '../api/claim-records';
import type { ClaimsPathInfo } from '../api/claims-path-records';
import { CLAIMS_FAMILY_MRH } from './claim-families';

const ACTIVE_CLAIM_STATUSES = ['1', '7', 'C', 'D', 'O'];
const CLOSED_CLAIM_STATUSES = ['2', '3', '4', '5', 'B', 'E', 'F', 'R'];

type WithStatus = Pick<records.Claim, 'statut'>;
export const isActiveClaim = ({ statut = '' }: WithStatus): boolean => ACTIVE_CLAIM_STATUSES.includes(statut);
/** A claim of an unknown status is neither active nor closed. */
export const isClosedClaim = ({ statut = '' }: WithStatus): boolean => CLOSED_CLAIM_STATUSES.includes(statut);

/** Claims on home contracts of this company can't be declared online. */
export const EMPLOYEE_NETWORK_COMPANY_CODE = '67';
export const RS_NOT_MIGRATED_ERROR_TYPE = 'rs-not-migrated';

/** Company code, and prefix of the contract number, for the request of the claims contact page. */
export const CLAIMS_CONTACT_COMPANY_CODE = '01';
export const CLAIMS_CONTACT_CONTRACT_PREFIX = '000';

/** Returns whether documents are useful for the declaration. For broken glass and natural events at home, they aren't. */
export const isDocumentNeeded = (family: string, eventCode: string): boolean =>
  family !== CLAIMS_FAMILY_MRH || !['BDGMRH', 'ENMRH'].includes(eventCode);

export function getSingleLineAddress(address: ClaimsPathInfo['adresseAssure'] | null): string {
  const { adresseData, complementAdresse1, complementAdresse2, lieuDitBp, codePostal, ville, pays } = address ?? {};
  const town = [codePostal, ville, pays].filter(Boolean).join(' ');
  const street = [adresseData, complementAdresse1, complementAdresse2].filter(Boolean).join(', ');
  return lieuDitBp ? [street, lieuDitBp, town].filter(Boolean).join(', ') : `${street} ${town}`.trim();
}

export const getIcon = (name: string | null | undefined): string => `products/${name || 'a35-person-stuck'}`;

/** Attributes that style a link in the claims engine's texts and open it in a new window. */
export const RICH_LINK_ATTRIBUTES = ' part="highligthed" target="_blank" ';

export function insertBeforeLastOccurrence(text: string, searched: string, inserted: string): string {
  const at = Math.max(text.lastIndexOf(searched), 0);
  return text.slice(0, at) + inserted + text.slice(at);
}

/** A step in the progress of a claim, as the stepper shows it. */
export interface ClaimStep {
  titleClaimText: string;
  icon: string;
  status: 'uncompleted' | 'current' | 'completed';
  substeps?: { claimData: { date: string; text: string }; claimDescriptionText: string }[];
}

export function buildClaimStep({ workflow }: records.ClaimWorkflowDetail): ClaimStep[] {
  const steps = (workflow?.step ?? []).map((step, at) => ({ ...step, order: step.order ?? at + 1 }));
  const reached = steps.filter(({ status }) => status === 'ACTIVE').map(({ order }) => order);
  const current = reached.length ? Math.max(...reached) : steps[0]?.order;
  return steps.map(({ label = '', order, stepEventList = [] }) => {
    const substeps = stepEventList.filter(({ status }) => status !== 'NOT_REACHED').flatMap(substepsOf);
    return {
      titleClaimText: label,
      icon: 'btn_scroll_down.svg',
      status: order > current ? 'uncompleted' : order === current ? 'current' : 'completed',
      ...(substeps.length && { substeps }),
    };
  });
}

/** Returns one substep for each time at which attributes were recorded. */
function substepsOf({ label = '', attribute = [] }: records.ClaimWorkflowEvent) {
  const times = [...new Set(attribute.map(({ timestamp }) => timestamp))];
  return times.map((time) => ({
    claimData: { date: '', text: label },
    claimDescriptionText: attribute
      .filter(({ timestamp, type, value }) => timestamp === time && (value || type === 'Date'))
      .map((one) => [one.label, one.type === 'Date' ? dayOf(one.value) : one.value].filter(Boolean).join(' : '))
      .join(' ● '),
  }));
}

/** Returns a date for display, "-" if there is none yet, or the text itself if it holds no date. */
const dayOf = (isoTime = '-'): string => CalendarDate.read(isoTime.slice(0, 10))?.toString() ?? isoTime;

const handlingSite = ({ calculPouvoirsIntermediaireV2Response }: records.IntermediaryPowersAnswer) =>
  calculPouvoirsIntermediaireV2Response?.calculPouvoirsIntermediaireV2Result?.Sortie;

export type ClaimContact = Pick<records.HandlingSite, 'Mailsite' | 'Telsite'>;

export function getContactInformations(answer: records.IntermediaryPowersAnswer): ClaimContact {
  const { Mailsite, Telsite } = handlingSite(answer) ?? {};
  return { Mailsite, Telsite };
}

/** Returns the contact details of the claims office, or undefined if the customer has another contact. */
export const getContactInformationForNonAdjusterCustomer = (answer: records.IntermediaryPowersAnswer): ClaimContact | undefined =>
  [0, 1].some((power) => power === handlingSite(answer)?.Pouvregint) ? getContactInformations(answer) : undefined;

/** Pads the contract number to the eleven digits that the request for the claims office needs. */
export const transformContractNumberForZPWCall = (contractNumber: string): string => contractNumber && contractNumber.padStart(11, '0');

/** Returns the insurers to choose from for another person involved in the claim. */
export const getCompanyListWithAcamburl = (answer: records.InsuranceCompanyListAnswer): records.InsuranceCompany[] => {
  const { Ou_ulg8co0 } = answer.ListageCompagniesAdversesResponse?.ListageCompagniesAdversesResult ?? {};
  return (Ou_ulg8co0?.Ou_ulg8co0_fonc?.Ou_ulg8co0_tab ?? []).filter((company) => 'Acamburl' in company);
};
