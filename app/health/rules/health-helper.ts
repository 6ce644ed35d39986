import { OTHER_BENEFITS_GUARANTEE } from 'app/contracts/rules/guarantee-icons';
import type { AniGuaranteeGroup, HealthBeneficiary } from '../api/health-records';
import { FamilyLink } from './health-codes';

const RECIPIENT_FAMILY_LINK_ORDER: string[] = [FamilyLink.ADHERENT, FamilyLink.SPOUSE, FamilyLink.CHILD];

export const getAdherentRecipient = (recipients: readonly HealthBeneficiary[] = []): HealthBeneficiary | undefined =>
  recipients.find(({ lienFamilial }) => lienFamilial === FamilyLink.ADHERENT);

const rank = ({ lienFamilial = '' }: HealthBeneficiary) => {
  const at = RECIPIENT_FAMILY_LINK_ORDER.indexOf(lienFamilial);
  return at < 0 ? RECIPIENT_FAMILY_LINK_ORDER.length : at;
};

/** Returns the recipients in display order: the insured, the partner, the children, then all others. */
export const orderRecipients = (recipients: readonly HealthBeneficiary[]): HealthBeneficiary[] =>
  recipients.toSorted((one, other) => rank(one) - rank(other));

const isLast = ({ libelle }: AniGuaranteeGroup) => libelle?.toUpperCase().trim() === OTHER_BENEFITS_GUARANTEE;

/** Returns the groups with "other benefits" at the end. */
export const orderGuaranteeGroups = (groups: readonly AniGuaranteeGroup[]): AniGuaranteeGroup[] =>
  groups.toSorted((one, other) => Number(isLast(one)) - Number(isLast(other)));
