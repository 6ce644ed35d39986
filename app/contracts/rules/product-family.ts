/** Product families. Most families with a page of their own have their code in its URL, after "contrats". */
export const ProductFamily = {
  SANTE: 'sante',
  SANTE_SALARIE: 'sante-salarie',
  PREVOYANCE_SANTE: 'prevoyance-sante',
  SANTE_ENTREPRISE: 'sante-entreprise',
  EPARGNE: 'epargne',
  RETRAITE: 'retraite',
  RETRAITE_INDIVIDUELLE: 'retraite-individuelle',
  RETRAITE_COLLECTIVE: 'retraite-collective',
  PREVOYANCE: 'prevoyance',
  PREVOYANCE_SALARIE: 'prevoyance-salarie',
  PREVOYANCE_ENTREPRISE: 'prevoyance-entreprise',
  ACCIDENTS_VIE: 'accidents-vie',
  DEPENDANCE: 'dependance',
  OBSEQUES: 'obseques',
  EMPRUNTEUR: 'emprunteur',
  AUTO_MOTO: 'auto-moto',
  AUTO_MOTO_PRO: 'auto-moto-pro',
  VEHICULES_PROFESSIONNELS: 'vehicules-professionnels',
  HABITATION: 'habitation',
  ASSURANCE_SCOLAIRE: 'assurance-scolaire',
  BIENS_PROFESSIONNELS: 'biens-professionnels',
  MULTIRISQUES: 'multirisques',
  HABITATION_MULTIRISQUES_IMMEUBLE: 'habitation-multirisques-immeuble',
  PROTECTION_JURIDIQUE: 'protection-juridique',
  PROTECTION_JURIDIQUE_PRO: 'protection-juridique-pro',
  PLAISANCE: 'plaisance',
  PLAISANCE_PRO: 'plaisance-pro',
  RESPONSABILITE_CIVILE: 'responsabilite-civile',
  RESPONSABILITE_CIVILE_PRO: 'responsabilite-civile-pro',
  PERTES_EXPLOITATION: 'pertes-exploitation',
  RISQUES_AGRICOLES: 'risques-agricoles',
  CONSTRUCTIONS: 'constructions',
  RISQUES_INDUSTRIELS: 'risques-industriels',
  CARAVANING: 'caravaning',
  PREVOYANCE_AUTO: 'prevoyance-auto',
  ASSURANCE_CHIENS_CHATS: 'assurance-chiens-chats',
  ASSURANCE_ANIMAUX_COMPAGNIE: 'assurance-animaux-compagnie',
  PROTECTION_NUMERIQUE: 'protection-numerique',
  RENTES: 'rentes',
} as const;
export type ProductFamily = (typeof ProductFamily)[keyof typeof ProductFamily];

/** Returns the codes as plain strings, so that any family sent by the back end can be looked up in these lists. */
const families = (...codes: ProductFamily[]): readonly string[] => codes;

export const HEALTH_FAMILIES = families('sante', 'sante-salarie', 'sante-entreprise');
export const HEALTH_PREVOYANCE_FAMILIES = families('sante', 'sante-salarie', 'prevoyance-sante', 'prevoyance-salarie');
export const RETIREMENT_FAMILY = families('retraite-individuelle', 'retraite-collective');
export const SAVINGS_FAMILIES = families('epargne', 'retraite');
/** Families whose contracts are identified by the number of a membership. */
export const ADHESION_NUMBER_FAMILIES = families('retraite', 'retraite-individuelle', 'prevoyance-salarie');
export const HABITATION_FAMILIES = families('habitation', 'habitation-multirisques-immeuble');
export const AUTO_FAMILIES = families('auto-moto', 'auto-moto-pro');
/** Families whose contracts are shown on the page for motor contracts. */
export const AUTO_DETAILS_FAMILIES = families('auto-moto', 'auto-moto-pro', 'caravaning');
export const OTHER_VEHICLE_FAMILIES = families('caravaning', 'vehicules-professionnels');
/**
 * Families of motor and home insurance. The dates of their contracts come from the list of contracts, or from the contract's summary if
 * they are missing there.
 */
export const AUTO_AND_HABITATION_FAMILIES = families('auto-moto', 'auto-moto-pro', 'habitation', 'habitation-multirisques-immeuble');
export const PETS_FAMILIES = families('assurance-animaux-compagnie', 'assurance-chiens-chats');
export const LEGAL_PROTECTION_FAMILIES = families('protection-juridique', 'protection-juridique-pro');
/** Families whose summary page shows a phone number for assistance. */
export const ASSISTANCE_FAMILIES = families(
  'protection-juridique',
  'protection-juridique-pro',
  'accidents-vie',
  'dependance',
  'protection-numerique',
);
/** Families with phone numbers for emergencies. */
export const EMERGENCY_FAMILIES: readonly string[] = [
  'auto-moto',
  'auto-moto-pro',
  'vehicules-professionnels',
  'caravaning',
  'depannage',
  'habitation',
  'protection-juridique',
  'protection-juridique-pro',
  'accidents-vie',
  'dependance',
  'prevoyance',
  'assurance-animaux-compagnie',
  'assurance-chiens-chats',
  'obseques',
  'sante',
];
export const HABITATION_CLAIMS_FAMILIES = families('habitation');
/**
 * The home page and the list of claims offer to declare a claim if the customer has an active contract of one of these families. A
 * contract's own page has other links, from `claimLinks()`.
 */
export const CLAIMS_DECLARATION_FAMILIES = families(
  'habitation',
  'auto-moto',
  'auto-moto-pro',
  'caravaning',
  'vehicules-professionnels',
  'protection-juridique',
  'protection-juridique-pro',
);
/** Families whose contract page links only to the list of claims, not to a declaration. */
export const CLAIMS_FOLLOW_ONLY_FAMILIES = families('protection-juridique', 'protection-juridique-pro', 'prevoyance', 'accidents-vie');
/** Families whose claims are declared to the compensation department. */
export const COMPENSATION_CONTACT_FAMILIES = families(
  'accidents-vie',
  'plaisance',
  'plaisance-pro',
  'biens-professionnels',
  'risques-agricoles',
  'constructions',
  'risques-industriels',
  'multirisques',
  'pertes-exploitation',
  'habitation-multirisques-immeuble',
);

/** Segment in the URL of a family's page, for families that share a page. */
export const FAMILY_PAGE_SEGMENT: Partial<Record<string, ProductFamily>> = {
  habitation: 'habitation',
  'habitation-multirisques-immeuble': 'habitation',
  'auto-moto': 'auto-moto',
  'auto-moto-pro': 'auto-moto',
};
