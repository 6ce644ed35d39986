/** The few fields of the customer's record that the greeting needs. */
export interface LightCustomer {
  infosGeneralesClient: { prenom?: string; nom?: string };
  contactPerso?: { mail?: string; telPortable?: string };
}
