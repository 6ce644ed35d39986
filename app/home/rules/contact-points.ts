export interface ContactAddress {
  line1: string | null;
  line2: string | null;
  line3: string | null;
}

/** The centre for health insurance. It also serves customers of brokers, and customers who are insured only through their employer. */
export const HEALTH_RELATIONS_PHONE = '0199001020';
export const HEALTH_RELATIONS_EMAIL = 'relation-sante@orvantis.example';

export const CUSTOMER_SERVICE_PHONE = '0199001010';

/** The service for the insurer's own staff. */
export const COLLABORATOR_SERVICE_PHONE = '0199001030';
export const COLLABORATOR_SERVICE_EMAIL = 'service-collaborateurs@orvantis.example';
export const COLLABORATOR_POSTAL_ADDRESS: ContactAddress = { line1: 'TSA 00000', line2: "00000 Villeneuve-l'Exemple CEDEX", line3: '' };

/** The centre that serves customers without a local office. */
export const REMOTE_CENTRE_PHONE = '0199001040';
export const REMOTE_CENTRE_EMAIL = 'gestion-a-distance@orvantis.example';
export const REMOTE_CENTRE_POSTAL_ADDRESS: ContactAddress = {
  line1: "14 rue de l'Arche",
  line2: "00000 Villeneuve-l'Exemple",
  line3: 'France',
};
