// Dates are "DDMMYYYY" texts unless told otherwise, and amounts are euros. Any member may be missing.

export interface ContractSummary {
  /** The app writes the number that it asked for. */
  contract: { numero: string; codeProduit?: string; systemeOrigine?: string; codeCie?: string; codePtf?: string };
  /** Yearly premium. */
  montantCotisationTTC?: number;
  modePaiement?: string;
  dateEffet?: string;
  /** "MMDD" */
  dateEcheance?: string;
}

/** A home, professional or motor contract. */
export interface ContractDetail {
  informationGenerale: GeneralContractData;
  /** Some answers say it so; the store never does. */
  informationGenerales?: GeneralContractData;
  contrat?: { numero?: string | null; familleProduit?: string; typeContrat?: string } | null;

  vehiculeQuatreRoues?: ContractVehicle[] | null;
  vehiculeDeuxRoues?: ContractVehicle[] | null;
  caravanes?: ContractVehicle[] | null;
  remorques?: ContractVehicle[] | null;

  /** A home contract has one of these two. */
  detailContratCasavel?: CasavelDetail | null;
  detailContratFuePavra?: PavraDetail | null;

  monActivite?: GoodsProActivity | null;
  mesLocaux?: GoodsProPremises | null;
}

export interface GeneralContractData {
  contract: {
    /** The app writes it. */
    numero: string;
    cotisationTTC?: number;
    periodicite?: string;
    /** A translation key. */
    periodiciteLibelle?: string;
    jourPrelevement?: string;
  };
  dateEffet?: string;
  dateEcheance?: string;
  modePaiement?: string;
  /** Plate and brand of the insured vehicles. */
  listVehicule?: { immat?: string; marque?: string }[];
}

export interface ContractVehicle {
  marque?: string;
  modele?: string;
  immatriculation?: string;
  puissance?: string | number;
  poids?: string | number;
  genre?: string;
  cylindree?: string | number;
  miseEnCirculation?: string;
  dateAcquisition?: string;
  prenomTitulaireCarteGrise?: string;
  nomTitulaireCarteGrise?: string;
  /** These four are translation keys. */
  vehiculeAcheteParProfessionnel?: string;
  libelleGarage?: string;
  usage?: string;
  libelleAmenagementInterieur?: string;
  valeurAssuree?: number;
  valeurANeuf?: number;
  valeurAchat?: number;
  /** Kind of the vehicle's contract, such as "NEW_AUTO". */
  contrat?: string;
  codePostalGarage?: string;
  communeGarage?: string;
  garageClos?: boolean;
  garageClosNA?: string;
  bonus?: number;
  malus?: number;
  conducteurs?: VehicleDriver[];
  garanties?: ContractGuarantee[];
  garantiesService?: ContractGuarantee[];
  garantiesConfort?: ContractGuarantee[];
  typeOndravaFcOuHorsSerie?: boolean;
  montantAmenagementInterieur?: string | number;
  montantAccessoire?: string | number;
  montantContenu?: string | number;
  libelleContenu?: string;
  montantAuvent?: string | number;
  montantAccessoiresPerso?: Pick<ContractGuarantee, 'type' | 'valeur'>;
  montantAccessoireSecurite?: Pick<ContractGuarantee, 'type' | 'valeur'>;
}

export interface VehicleDriver {
  /** A translation key. */
  type?: string;
  nom?: string;
  prenom?: string;
  dateNaissance?: string;
  permis?: { date?: string }[];
}

/** One line of a list of guarantees. */
export interface ContractGuarantee {
  codeGarantie?: string;
  /** A translation key, by which icon and form are found too. */
  libelle?: string;
  souscrite?: boolean;
  type?: 'BOOLEAN' | 'CHAINE' | 'EURO' | 'INTEGER' | 'LIST' | 'DATE';
  valeur?: string;
  listValeur?: string[];
  preTextValeur?: string;
  postTextValeur?: string;
  franchise?: GuaranteeFranchise | null;
  tooltip?: GuaranteeTooltip | null;
  infoBulle?: { code?: string } | null;
  extraValeur?: string;
  clause?: string;
  montant?: string | number;
  extra?: boolean;
}

export interface GuaranteeTooltip {
  id?: string;
  title?: string;
  labels?: string[];
  displayed?: boolean;
}

/** What the customer pays of a claim. */
export interface GuaranteeFranchise {
  type?: 'CHAINE' | 'EURO' | 'POURCENTAGE';
  /** A fraction where it is a percentage. */
  valeur?: string | number;
  preTextValeur?: string;
  postTextValeur?: string;
  postValeur?: string | number;
  minMontant?: number;
  maxMontant?: number;
  bonusFidelite?: string | number;
}

export interface CasavelDetail {
  /** The premium of one payment, such as "20,00 €". */
  cotisationTTC?: string;
  residence?: HomeResidence;
  garanties?: ContractGuarantee[];
  franchises?: ContractGuarantee[];
  valeurNeuf?: ContractGuarantee;
}

export interface PavraDetail {
  residence?: HomeResidence;
  garanties?: Partial<Record<'garantiesDeMesBiens' | 'garantiesPersonnelles' | 'services', ContractGuarantee[]>>;
  extensionsGaranties?: Partial<
    Record<
      | 'garantiesComplementaires'
      | 'garantiesMesBiens'
      | 'garantiesPersonnelles'
      | 'garantiesScolaires'
      | 'garantiesSpecifiques'
      | 'packsPros'
      | 'services',
      ContractGuarantee[]
    >
  >;
  modeIndemnisation?: Partial<Record<'franchises' | 'modeIndemnisationMobilier', ContractGuarantee[]>>;
}

export interface HomeResidence {
  natureOccupation?: string;
  qualiteProprietaire?: string;
  formule?: string;
  valeurFormule?: string;
  typeDomicile?: string;
  typeResident?: string;
  libelleResidence?: string;
  veranda?: string;
  nbPieces?: number;
  surface?: number;
  etage?: string;
  investisseur?: string | boolean;
  dependance?: string;
  dependanceMoins5?: string;
  dependancePlus5?: string;
  libelleDependances?: string;
  surfaceDependances?: number;
  montantCapitalMobilier?: number;
  montantVolObjetValeur?: number;
  preventionVol?: boolean;
  valeurPreventionVol?: string;
  protectionVol?: string;
  valeurParticulariteAgricole?: { label?: string; value?: string; tooltip?: string };
  typeResidence?: string;
  /** The older product has number and street in one. */
  numeroEtRue?: string;
  voie?: string;
  rue?: string;
  codePostal?: string;
  ville?: string;
  /** What the residence is like. */
  residence?: ContractGuarantee[];
  qualite?: string;
  capitalMobilier?: number | string;
  objetsValeur?: number | string;
  clause18?: boolean;
  clauses?: string[];
}

export interface GoodsProActivity {
  activitePrincipale?: string;
  activiteSecondaire1?: string;
  activiteSecondaire2?: string;
  margeBruteHT?: number;
  chiffreAffaireGlobalHT?: number;
  effectifGlobal?: number;
  perenniteActivite?: GoodsProGuaranteeGroup;
  tranquiliteJuridique?: GoodsProGuaranteeGroup;
  accompagnementActivite?: GoodsProGuaranteeGroup;
}

/** Each value has an explanation beside it, mostly under its name and "Tooltip". */
export type GoodsProGuaranteeGroup = Record<string, boolean | number | string | string[] | GuaranteeTooltip | null | undefined>;

export interface GoodsProPremises {
  sites?: GoodsProSite[];
  mesFranchises?: {
    franchisesGenerales?: number | null;
    franchisesTechniqueBDG?: number | string | null;
    franchisesTechniqueDDE?: number | string | null;
    franchisesTechniqueIncendies?: number | string | null;
    franchisesTechniqueMateriel?: number | string | null;
    franchisesTechniqueRC?: number | string | null;
    franchisesTechniqueVol?: number | string | null;
  };
  mesExtensionsGaranties?: ContractGuarantee[];
}

export interface GoodsProSite {
  adresseComplete?: string;
  infoComplementaireSite?: string;
  superficie?: number;
  valeurMarchandisesPrecieuses?: number;
  /** These three are translation keys. */
  local?: string;
  protectionVol?: string;
  fondsDeCommerce?: string;
  stockageProduitsDangereux?: boolean;
  grandeChambreFrigorifique?: boolean;
  stockEmballageQuiCouteCher?: boolean;
  garanties?: ContractGuarantee[];
}

export interface PetsContractDetail {
  /** The app writes it. */
  numContrat: string;
  dtoContrat?: {
    ensembleRisque?: {
      animal?: PetRecord;
      proprietaire?: { codePostal?: string };
      option?: { libelleFormule?: string; garanties?: { codeGarantie?: string; libelleGarantie?: string; souscrite?: boolean }[] };
    };
  };
}

export interface PetRecord {
  nom?: string;
  libelleRace?: string;
  dateNaissance?: string;
  /** Number of the chip or tattoo. */
  identifiantReconnaissance?: string;
  codeSexe?: string;
  castreOuSterilise?: boolean | string;
  /** Such as "CHAT". */
  codeTypeAnimal?: string;
  animalDInterieur?: boolean | string;
}
