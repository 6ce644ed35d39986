/** The few fields of the customer's record that the greeting needs. */
export interface LightCustomer {
  infosGeneralesClient: { prenom?: string | null; nom?: string | null };
  contactPerso?: { mail?: string | null; telPortable?: string | null };
}
