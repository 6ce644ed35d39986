import { CalendarDate } from 'app/core/formats/calendar-date';
import type { CustomerAddress } from 'app/customer/api/customer-records';
import type * as records from '../api/claim-records';
import { CLAIMS_FAMILY_MRH } from './claim-families';

const ACTIVE_CLAIM_STATUSES = ['1', '7', 'C', 'D', 'O'];
const CLOSED_CLAIM_STATUSES = ['2', '3', '4', '5', 'B', 'E', 'F', 'R'];

type WithStatus = Pick<records.Claim, 'statut'>;
export const isActiveClaim = ({ statut = '' }: WithStatus): boolean => ACTIVE_CLAIM_STATUSES.includes(statut);
/** A claim of an unknown status is neither active nor closed. */
export const isClosedClaim = ({ statut = '' }: WithStatus): boolean => CLOSED_CLAIM_STATUSES.includes(statut);

/** Home contracts of this company are not declared here. */
export const EMPLOYEE_NETWORK_COMPANY_CODE = '67';
export const RS_NOT_MIGRATED_ERROR_TYPE = 'rs-not-migrated';

/** Whose site the contact page for claims looks up, and what stands before the contract's number. */
export const CLAIMS_CONTACT_COMPANY_CODE = '01';
export const CLAIMS_CONTACT_CONTRACT_PREFIX = '000';

/** Broken glass and natural events at home need no documents. */
export const isDocumentNeeded = (family: string, eventCode: string): boolean =>
  family !== CLAIMS_FAMILY_MRH || !['BDGMRH', 'ENMRH'].includes(eventCode);

/** The customer's address on one line. */
export function getSingleLineAddress(address: CustomerAddress | null | undefined): string {
  const { adresseData, complementAdresse1, complementAdresse2, lieuDitBp, codePostal, ville, pays } = address ?? {};
  const town = [codePostal, ville, pays].filter(Boolean).join(' ');
  const street = [adresseData, complementAdresse1, complementAdresse2].filter(Boolean).join(', ');
  return lieuDitBp ? [street, lieuDitBp, town].filter(Boolean).join(', ') : `${street} ${town}`.trim();
}

export const getIcon = (name: string | null | undefined): string => `products/${name || 'a35-person-stuck'}`;

/** Attributes for a link in the engine's texts: its look, and a window of its own. */
export const RICH_LINK_ATTRIBUTES = ' part="highligthed" target="_blank" ';

export function insertBeforeLastOccurrence(text: string, searched: string, inserted: string): string {
  const at = Math.max(text.lastIndexOf(searched), 0);
  return text.slice(0, at) + inserted + text.slice(at);
}

/** One step on the way of a claim, as its stepper shows it. */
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

/** What was recorded at the same time stands together. */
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

/** "-" for an appointment that isn't fixed yet. */
const dayOf = (isoTime = '-'): string => CalendarDate.read(isoTime.slice(0, 10))?.toString() ?? isoTime;

const handlingSite = ({ calculPouvoirsIntermediaireV2Response }: records.IntermediaryPowersAnswer) =>
  calculPouvoirsIntermediaireV2Response?.calculPouvoirsIntermediaireV2Result?.Sortie;

export type ClaimContact = Pick<records.HandlingSite, 'Mailsite' | 'Telsite'>;

export function getContactInformations(answer: records.IntermediaryPowersAnswer): ClaimContact {
  const { Mailsite, Telsite } = handlingSite(answer) ?? {};
  return { Mailsite, Telsite };
}

/** None where somebody else than the site is the customer's contact. */
export const getContactInformationForNonAdjusterCustomer = (answer: records.IntermediaryPowersAnswer): ClaimContact | undefined =>
  [0, 1].some((power) => power === handlingSite(answer)?.Pouvregint) ? getContactInformations(answer) : undefined;

/** The look-up of the site wants eleven digits. */
export const transformContractNumberForZPWCall = (contractNumber: string): string => contractNumber && contractNumber.padStart(11, '0');

/** The other drivers' insurers. */
export const getCompanyListWithAcamburl = (answer: records.InsuranceCompanyListAnswer): records.InsuranceCompany[] => {
  const { Ou_ulg8co0 } = answer.ListageCompagniesAdversesResponse?.ListageCompagniesAdversesResult ?? {};
  return (Ou_ulg8co0?.Ou_ulg8co0_fonc?.Ou_ulg8co0_tab ?? []).filter((company) => 'Acamburl' in company);
};
