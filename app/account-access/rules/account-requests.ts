import { getValueNormalized } from 'app/core/formats/string-utils';
import type {
  AccountRequest,
  ActivationValidationInfo,
  IdentificationRequest,
  ProposedChannel,
  SendingChannel,
} from '../api/account-access-records';
import type { ProcessType } from './processes';

/** What the customer enters to be identified. */
export interface Identification {
  customerNature: 'particulier' | 'entreprise';
  lastname: string;
  firstname: string;
  socialReason: string;
  contractNumber: string;
  userLogin: string;
}

/** The customer's answers in the steps before the request. */
export interface AccountForms {
  identificationForm?: Identification;
  channelOfIdSendingForm?: { channelOfSendingId: SendingChannel };
  passwordChoice?: string;
}

const normalized = (text: string): string => getValueNormalized(text).trim();

/** Trims a name, and replaces the curved apostrophe and "œ": phones type them, but the insurer's records may have the usual signs. */
const nameInRecords = (name: string): string => name.trim().replaceAll('’', "'").replaceAll('œ', 'oe').replaceAll('Œ', 'OE');

export function identificationRequest(process: ProcessType, typed: Identification): IdentificationRequest {
  if (process === 'LOST_PWD' || process === 'CREATION_AUTO') {
    return { typeDemande: 'LOST_PWD', identifiant: normalized(typed.userLogin) };
  }
  const name =
    typed.customerNature === 'entreprise'
      ? { raisonSociale: nameInRecords(normalized(typed.socialReason)) }
      : { nom: nameInRecords(normalized(typed.lastname)) };
  return { typeDemande: process, identifiant: normalized(typed.contractNumber), ...name };
}

/** Returns the channels that the process can use. If the insurer has prepared the account, its password is only sent by SMS. */
export const channelsFor = (process: ProcessType, { listeCanauxProposes }: Partial<ActivationValidationInfo> = {}): ProposedChannel[] =>
  (listeCanauxProposes ?? []).filter(({ typeCanal }) =>
    process === 'CREATION_AUTO' ? typeCanal === 'MOBILE' : ['MOBILE', 'EMAIL', 'COURRIER'].includes(typeCanal),
  );

/**
 * Returns the request that ends a process: it creates or activates the account, or has the identifier or a password sent. The contract
 * number and the names keep their accents and lowercase letters.
 */
export function accountRequest(process: ProcessType, forms: AccountForms, info: ActivationValidationInfo): AccountRequest {
  const { contractNumber, lastname, socialReason, userLogin } = forms.identificationForm!;
  const channel = forms.channelOfIdSendingForm?.channelOfSendingId ?? 'NA';
  const byPassword = { canalEnvoiLogin: 'NA', typeDemandeEtape: 'LOST_PWD' } as const;
  if (process === 'CREATION_AUTO') return { ...byPassword, identifiant: userLogin.trim(), canalEnvoiMdp: 'MOBILE' };
  if (process === 'LOST_PWD') return { ...byPassword, identifiant: normalized(userLogin), canalEnvoiMdp: channel };
  const request = {
    identifiant: contractNumber.trim(),
    canalEnvoiLogin: channel,
    canalEnvoiMdp: 'NA',
    ...(lastname && { nom: nameInRecords(lastname) }),
    ...(socialReason && { raisonSociale: nameInRecords(socialReason) }),
  } as const;
  if (process === 'LOST_ID') return { ...request, typeDemandeEtape: process };
  return { ...request, majMdp: true, mdp: forms.passwordChoice, typeDemandeEtape: info.espaceClientCree ? 'ACTIVATION' : 'CREATION' };
}
