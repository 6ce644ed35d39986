import type { PostalAddress } from 'app/core/formats/string-utils';

export type SendingChannel = 'MOBILE' | 'EMAIL' | 'COURRIER';

/** A way to reach the customer, as the insurer knows it. */
export interface ProposedChannel {
  typeCanal: SendingChannel;
  tel?: string;
  email?: string;
  adresse?: PostalAddress;
}

export interface ActivationValidationInfo {
  /** There is a customer area already. */
  espaceClientCree: boolean;
  listeCanauxProposes?: ProposedChannel[];
}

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
