/** Example of a document on which the customer finds the contract number or the login. */
export interface DocumentExample {
  docId: string;
  docImagePathSize_L: string;
  docImagePathSize_S: string;
  /** Translation key. */
  docName: string;
}

/** A document has one picture for all window sizes, or two whose names end with "_L" and "_S". */
const example = (docId: string, picture: string, extension: string, sizes = ['_L', '_S']): DocumentExample => ({
  docId,
  docImagePathSize_L: `assets/img/${picture}${sizes[0]}.${extension}`,
  docImagePathSize_S: `assets/img/${picture}${sizes[1]}.${extension}`,
  docName: `popin.${docId}.doc.name`,
});

const ONE = ['', ''];

/** Documents that show the contract number. */
export const CONTRACT_EXAMPLES = [
  example('ctp', 'carte_tp_doc', 'png'),
  example('dp', 'disposition_particuliere_doc', 'png'),
  example('cv', 'carte_assurance_auto', 'svg', ONE),
  example('dpe', 'disposition_particuliere_entreprise_doc', 'svg', ONE),
  example('es', 'etat_situtation_retraite_doc', 'svg'),
  example('decompte_reglement', 'decompte_reglement_rente_doc', 'svg', ONE),
];

/** Documents that show the login. */
export const LOGIN_EXAMPLES = [
  example('rbst_sante', 'rbst_sante_doc', 'png'),
  example('avis_echeance', 'avis_echeance_doc', 'jpg'),
  example('lettre_info', 'lettre_info_doc', 'jpg'),
];
