import { Read, oneOf } from 'app/core/http/in-form';

export type SendingChannel = 'MOBILE' | 'EMAIL' | 'COURRIER';

/** A way to reach the customer, as the insurer knows it. */
const PROPOSED_CHANNEL = {
  'typeCanal!': oneOf<SendingChannel>(),
  tel: 'text',
  email: 'text',
  adresse: { adresseData: 'text', lieuDitBp: 'text', codePostal: 'text', ville: 'text' },
} as const;
export type ProposedChannel = Read<typeof PROPOSED_CHANNEL>;

export const ACTIVATION_VALIDATION_INFO = {
  /** There is a customer area already. */
  espaceClientCree: 'flag',
  listeCanauxProposes: [PROPOSED_CHANNEL],
} as const;
export type ActivationValidationInfo = Read<typeof ACTIVATION_VALIDATION_INFO>;

/** Who asks, and for what. */
export interface IdentificationRequest {
  typeDemande: 'ACTIVATION' | 'LOST_ID' | 'LOST_PWD';
  /** Number of a contract, a member or an annuity; for a lost password the login. */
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
  /** The request sets the password that the customer has chosen. */
  majMdp?: true;
  mdp?: string;
}
