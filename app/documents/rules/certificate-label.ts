import { BENEFICIARY_FIRSTNAME_CODE, BENEFICIARY_NAME_CODE } from 'app/contracts/rules/contract-codes';
import type { Translator } from 'app/core/i18n/translator';
import type { AttestationDocument } from '../api/document-records';

const LABELS: Partial<Record<string, string>> = {
  FILIP610: 'casavel',
  FILIP250: 'casavel',
  FILIP310: 'pro',
  FILIP300: 'pro',
  FILIP630: 'habitation',
  FILIP211: 'habitation',
  FILIP221: 'chasse',
  FSIP0076: 'gpn',
};

/**
 * Returns the title of a certificate that is only created when the customer opens it. For the types in `LABELS`, the title contains the
 * beneficiary if known: "Attestation assurance scolaire pour AUBERTIN Léa".
 */
export function certificateLabel(
  { typeAttestation = '', libelleDocument = '', detailAttestation = [] }: AttestationDocument,
  translate: Translator,
): string {
  const type = LABELS[typeAttestation];
  if (!type) return libelleDocument;
  const detail = (wanted: string) => detailAttestation?.find(({ code }) => code === wanted)?.libelle;
  const [beneficiaryName, beneficiaryFirstname] = [detail(BENEFICIARY_NAME_CODE), detail(BENEFICIARY_FIRSTNAME_CODE)];
  const label = translate(`documents.attestation.type.${type}.label`);
  if (beneficiaryName === undefined || beneficiaryFirstname === undefined) return label;
  return `${label} ${translate('documents.attestation.beneficiary', { beneficiaryName, beneficiaryFirstname })}`;
}
