/** Name and contact details of the customer whom the login page greets, known before the customer's record is loaded. */
export interface LightCustomer {
  infosGeneralesClient: { prenom?: string; nom?: string };
  contactPerso?: { mail?: string; telPortable?: string };
}
