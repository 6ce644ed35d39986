import { OTHER_BENEFITS_GUARANTEE } from 'app/contracts/rules/guarantee-icons';
import type { AniGuaranteeGroup, HealthBeneficiary } from '../api/health-records';
import { FamilyLink } from './health-codes';

const RECIPIENT_FAMILY_LINK_ORDER: string[] = [FamilyLink.ADHERENT, FamilyLink.SPOUSE, FamilyLink.CHILD];

/** "2850475123456" and its key in groups: "2 85 04 75 123 456 78". Any other text stays as it is. */
export const formatSocialSecurityNumber = (text: string): string =>
  text.replace(/(\d)(\d{2})(\d{2})(\d{2})(\d{3})(\d{3})(\d{2})/, '$1 $2 $3 $4 $5 $6 $7');

export const getAdherentRecipient = (recipients: readonly HealthBeneficiary[] = []): HealthBeneficiary | undefined =>
  recipients.find(({ lienFamilial }) => lienFamilial === FamilyLink.ADHERENT);

const rank = ({ lienFamilial = '' }: HealthBeneficiary) => {
  const at = RECIPIENT_FAMILY_LINK_ORDER.indexOf(lienFamilial);
  return at < 0 ? RECIPIENT_FAMILY_LINK_ORDER.length : at;
};

/** The insured, the partner, the children, then anybody else. */
export const orderRecipients = (recipients: readonly HealthBeneficiary[]): HealthBeneficiary[] =>
  recipients.toSorted((one, other) => rank(one) - rank(other));

const isLast = ({ libelle }: AniGuaranteeGroup) => libelle?.toUpperCase().trim() === OTHER_BENEFITS_GUARANTEE;

/** "Other benefits" close the list. */
export const orderGuaranteeGroups = (groups: readonly AniGuaranteeGroup[]): AniGuaranteeGroup[] =>
  groups.toSorted((one, other) => Number(isLast(one)) - Number(isLast(other)));
