import { Read, oneOf } from 'app/core/http/in-form';

export type SendingChannel = 'MOBILE' | 'EMAIL' | 'COURRIER';

/** A channel through which the insurer can reach the customer. */
const PROPOSED_CHANNEL = {
  'typeCanal!': oneOf<SendingChannel>(),
  tel: 'text',
  email: 'text',
  adresse: { adresseData: 'text', lieuDitBp: 'text', codePostal: 'text', ville: 'text' },
} as const;
export type ProposedChannel = Read<typeof PROPOSED_CHANNEL>;

export const ACTIVATION_VALIDATION_INFO = {
  /** Whether the customer already has an account. */
  espaceClientCree: 'flag',
  listeCanauxProposes: [PROPOSED_CHANNEL],
} as const;
export type ActivationValidationInfo = Read<typeof ACTIVATION_VALIDATION_INFO>;

export interface IdentificationRequest {
  typeDemande: 'ACTIVATION' | 'LOST_ID' | 'LOST_PWD';
  /** Number of a contract, a member or an annuity; for `LOST_PWD` the login. */
  identifiant: string;
  nom?: string;
  raisonSociale?: string;
}

export interface AccountRequest {
  identifiant: string;
  canalEnvoiLogin: SendingChannel | 'NA';
  canalEnvoiMdp: SendingChannel | 'NA';
  typeDemandeEtape: 'ACTIVATION' | 'CREATION' | 'LOST_ID' | 'LOST_PWD';
  nom?: string;
  raisonSociale?: string;
  /** Whether the request sets the password `mdp`, which the customer has chosen. */
  majMdp?: true;
  mdp?: string;
}
