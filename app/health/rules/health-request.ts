import type { OrboxUpload } from 'app/core/files/orbox-api.service';
import type { EaiField, EaiRequest } from 'app/core/requests/eai-request';
import type { HealthBeneficiary } from '../api/health-records';
import * as codes from './health-codes';

/** A request about a health contract, which is filled in step by step. */
interface HealthRequest {
  /** Distinguishes the request from a later one. */
  id?: number;
  contractNumber?: string;
  firstName?: string | null;
  lastName?: string | null;
  /** While the request is filled in, only an address that differs from the profile's. */
  contactEmail?: string | null;
  contactPhone?: string | null;
  /** The person who has received or will receive the care. */
  recipient?: HealthBeneficiary;
  comment: string;
  documents?: HealthDocument[];
  /** Whether the insurer has received the request. */
  isSent?: boolean;
  /** Social security number of the insured, even if somebody else was treated. */
  securitySocialNumber?: string;
}

/** A request to reimburse care that was already paid. */
export interface ReimbursementRequest extends HealthRequest {
  type?: codes.ReimbursementType;
}

/** A request to know how much of planned care will be reimbursed. */
export type QuotationRequest = HealthRequest;

/** A chosen file and its type: a `ReimbursementDocumentType` or a `QuotationDocumentType`. */
export interface HealthDocument {
  documentType: number;
  document: File;
}

export interface UploadedHealthDocument {
  documentType: number;
  orboxData: OrboxUpload;
}

const field = (libelle: string, type: string, obligatoire: boolean, value?: string | null, cle?: string): EaiField => ({
  libelle,
  type,
  obligatoire,
  ...(cle && { cle }),
  valeur: [value ?? null],
});

const pieces = (uploaded: readonly UploadedHealthDocument[], labels: Record<number, string>) =>
  uploaded.map(({ documentType, orboxData }) => ({ ...orboxData, typeDocument: labels[documentType] }));

/**
 * For these kinds of care, the back office needs to know whether the public health insurance sends its data to the insurer. The customer
 * isn't asked: the answer is always yes.
 */
const withRemoteTransmission: (codes.ReimbursementType | undefined)[] = [codes.ReimbursementType.Optical, codes.ReimbursementType.Dental];

/** `yes`: the translated answer "yes" of the online forms. */
export function createReimbursementRequest(
  request: ReimbursementRequest,
  uploaded: readonly UploadedHealthDocument[],
  yes: string,
): EaiRequest {
  const wanted = request.type === undefined ? undefined : codes.REIMBURSEMENT_TYPE_LABELS[request.type];
  const remoteTransmission = withRemoteTransmission.includes(request.type)
    ? [field('Avez-vous la télétransmission ?', 'oui_non', true, yes)]
    : [];
  return createHealthRequest(request, wanted, pieces(uploaded, codes.REIMBURSEMENT_DOCUMENT_TYPE_LABELS), remoteTransmission);
}

export const createQuotationRequest = (request: QuotationRequest, uploaded: readonly UploadedHealthDocument[]): EaiRequest =>
  createHealthRequest(request, codes.QUOTATION_REQUEST_TYPE, pieces(uploaded, codes.QUOTATION_DOCUMENT_TYPE_LABELS));

function createHealthRequest(
  request: HealthRequest,
  wanted: string | undefined,
  orboxPieces: EaiRequest['orboxPieces'],
  more: EaiField[] = [],
): EaiRequest {
  const { contractNumber, firstName, lastName, contactEmail, contactPhone, recipient, comment, securitySocialNumber } = request;
  return {
    orboxPieces,
    rubrique: {
      id: 'R1',
      rubriques: [
        {
          id: 'R1F1',
          rubriques: [
            {
              id: 'R1F1P1',
              champs: [
                field('Branche ?', 'choix_unique_liste', true, 'Santé'),
                field('Quel type de demande souhaitez vous nous faire parvenir ?', 'choix_unique_liste', true, wanted),
              ],
            },
            {
              id: 'B04',
              champs: [
                field("Nom de l'assuré(e)", 'saisir_une_chaine', true, lastName, 'nom'),
                field("Prénom de l'assuré(e)", 'saisir_une_chaine', true, firstName, 'prenom'),
                field(
                  "Numéro d'identification au régime obligatoire (Sécurité Sociale,...)",
                  'saisir_un_nombre',
                  true,
                  securitySocialNumber,
                ),
                field('Email', 'email', false, contactEmail, 'email'),
              ],
            },
            {
              id: 'B04A85',
              champs: [
                field("Numéro d'adhérent (mentionné sur la carte tiers payant)", 'alphanumerique', true, contractNumber, 'numContrat'),
                field('Nom du bénéficiaire si concerné', 'saisir_une_chaine', false, recipient?.nom),
                field('Prénom du bénéficiaire si concerné', 'saisir_une_chaine', false, recipient?.prenom),
                ...more,
              ],
            },
            { id: 'R1F1P2', champs: [field('Commentaires', 'grand_texte', false, comment)] },
          ],
        },
      ],
    },
    client: {
      typeReference: 'CONTRAT',
      reference: contractNumber,
      nom: lastName,
      prenom: firstName,
      mail: contactEmail,
      ...(contactPhone && { tel: contactPhone }),
    },
    intermediaire: { reseau: 'NA' },
    options: { odm: true, recapitulatif: { generation: true } },
    codeOrigine: 'eci',
    type: 'FAST',
  };
}
