import { Read, oneOf } from 'app/core/http/in-form';
// Dates are "DDMMYYYY" texts, except `dateEcheance`, which is "MMDD". Amounts are in euros. Any member may be missing.

export const CONTRACT_SUMMARY = {
  /** The app sets `numero` to the number for which it requested the summary. */
  contract: {
    numero: 'text',
    codeProduit: 'text',
    systemeOrigine: 'text',
    codeCie: 'text',
    codePtf: 'text',
  },
  /** Yearly premium. */
  montantCotisationTTC: 'number',
  modePaiement: 'text',
  dateEffet: 'text',
  /** "MMDD" */
  dateEcheance: 'text',
} as const;
export type ContractSummary = Read<typeof CONTRACT_SUMMARY>;

const GENERAL_CONTRACT_DATA = {
  contract: {
    /** Number of the contract. The app sets it before it stores the details. */
    numero: 'text',
    cotisationTTC: 'number',
    periodicite: 'text',
    /** A translation key. */
    periodiciteLibelle: 'text',
    jourPrelevement: 'text',
  },
  dateEffet: 'text',
  dateEcheance: 'text',
  modePaiement: 'text',
  /** Plate and brand of the insured vehicles. */
  listVehicule: [
    {
      immat: 'text',
      marque: 'text',
    },
  ],
} as const;
export type GeneralContractData = Read<typeof GENERAL_CONTRACT_DATA>;

const VEHICLE_DRIVER = {
  /** A translation key. */
  type: 'text',
  nom: 'text',
  prenom: 'text',
  dateNaissance: 'text',
  permis: [
    {
      date: 'text',
    },
  ],
} as const;
export type VehicleDriver = Read<typeof VEHICLE_DRIVER>;

/** The part of a claim that the customer pays. */
const GUARANTEE_FRANCHISE = {
  type: oneOf<'CHAINE' | 'EURO' | 'POURCENTAGE'>(),
  /** A fraction if the type is "POURCENTAGE", except for cars, which have the percentage itself. */
  valeur: 'value',
  preTextValeur: 'text',
  postTextValeur: 'text',
  postValeur: 'value',
  minMontant: 'number',
  maxMontant: 'number',
  bonusFidelite: 'value',
} as const;
export type GuaranteeFranchise = Read<typeof GUARANTEE_FRANCHISE>;

const GUARANTEE_TOOLTIP = {
  id: 'text',
  title: 'text',
  labels: ['text'],
  displayed: 'flag',
} as const;
export type GuaranteeTooltip = Read<typeof GUARANTEE_TOOLTIP>;

/** One line of a list of guarantees. */
const CONTRACT_GUARANTEE = {
  codeGarantie: 'text',
  /** A translation key, which also selects the guarantee's icon and, if there is one, the online form that changes the guarantee. */
  libelle: 'text',
  souscrite: 'flag',
  type: oneOf<'BOOLEAN' | 'CHAINE' | 'EURO' | 'INTEGER' | 'LIST' | 'DATE'>(),
  valeur: 'text',
  listValeur: ['text'],
  preTextValeur: 'text',
  postTextValeur: 'text',
  franchise: GUARANTEE_FRANCHISE,
  tooltip: GUARANTEE_TOOLTIP,
  infoBulle: {
    code: 'text',
  },
  extraValeur: 'text',
  clause: 'text',
  montant: 'value',
  extra: 'flag',
} as const;
export type ContractGuarantee = Read<typeof CONTRACT_GUARANTEE>;

const CONTRACT_VEHICLE = {
  marque: 'text',
  modele: 'text',
  immatriculation: 'text',
  puissance: 'value',
  poids: 'value',
  genre: 'text',
  cylindree: 'value',
  miseEnCirculation: 'text',
  dateAcquisition: 'text',
  prenomTitulaireCarteGrise: 'text',
  nomTitulaireCarteGrise: 'text',
  /** A translation key, like the next three members. */
  vehiculeAcheteParProfessionnel: 'text',
  libelleGarage: 'text',
  usage: 'text',
  libelleAmenagementInterieur: 'text',
  valeurAssuree: 'number',
  valeurANeuf: 'number',
  valeurAchat: 'number',
  /** Type of the vehicle's contract, such as "NEW_AUTO". */
  contrat: 'text',
  codePostalGarage: 'text',
  communeGarage: 'text',
  garageClos: 'flag',
  garageClosNA: 'text',
  bonus: 'number',
  malus: 'number',
  conducteurs: [VEHICLE_DRIVER],
  garanties: [CONTRACT_GUARANTEE],
  garantiesService: [CONTRACT_GUARANTEE],
  garantiesConfort: [CONTRACT_GUARANTEE],
  typeOndravaFcOuHorsSerie: 'flag',
  montantAmenagementInterieur: 'value',
  montantAccessoire: 'value',
  montantContenu: 'value',
  libelleContenu: 'text',
  montantAuvent: 'value',
  montantAccessoiresPerso: CONTRACT_GUARANTEE,
  montantAccessoireSecurite: CONTRACT_GUARANTEE,
} as const;
export type ContractVehicle = Read<typeof CONTRACT_VEHICLE>;

const HOME_RESIDENCE = {
  natureOccupation: 'text',
  qualiteProprietaire: 'text',
  formule: 'text',
  valeurFormule: 'text',
  typeDomicile: 'text',
  typeResident: 'text',
  libelleResidence: 'text',
  veranda: 'text',
  nbPieces: 'number',
  surface: 'number',
  etage: 'text',
  investisseur: 'any',
  dependance: 'text',
  dependanceMoins5: 'text',
  dependancePlus5: 'text',
  libelleDependances: 'text',
  surfaceDependances: 'number',
  montantCapitalMobilier: 'number',
  montantVolObjetValeur: 'number',
  preventionVol: 'flag',
  valeurPreventionVol: 'text',
  protectionVol: 'text',
  valeurParticulariteAgricole: {
    label: 'text',
    value: 'text',
    tooltip: 'text',
  },
  typeResidence: 'text',
  /** In the older home product, street and number together. */
  numeroEtRue: 'text',
  voie: 'text',
  rue: 'text',
  codePostal: 'text',
  ville: 'text',
  /** Features of the residence. */
  residence: [CONTRACT_GUARANTEE],
  qualite: 'text',
  capitalMobilier: 'value',
  objetsValeur: 'value',
  clause18: 'flag',
  clauses: ['text'],
} as const;
export type HomeResidence = Read<typeof HOME_RESIDENCE>;

const CASAVEL_DETAIL = {
  /** Premium of a single payment, such as "20,00 €". */
  cotisationTTC: 'text',
  residence: HOME_RESIDENCE,
  garanties: [CONTRACT_GUARANTEE],
  franchises: [CONTRACT_GUARANTEE],
  valeurNeuf: CONTRACT_GUARANTEE,
} as const;
export type CasavelDetail = Read<typeof CASAVEL_DETAIL>;

const PAVRA_DETAIL = {
  residence: HOME_RESIDENCE,
  garanties: {
    garantiesDeMesBiens: [CONTRACT_GUARANTEE],
    garantiesPersonnelles: [CONTRACT_GUARANTEE],
    services: [CONTRACT_GUARANTEE],
  },
  extensionsGaranties: {
    garantiesComplementaires: [CONTRACT_GUARANTEE],
    garantiesMesBiens: [CONTRACT_GUARANTEE],
    garantiesPersonnelles: [CONTRACT_GUARANTEE],
    garantiesScolaires: [CONTRACT_GUARANTEE],
    garantiesSpecifiques: [CONTRACT_GUARANTEE],
    packsPros: [CONTRACT_GUARANTEE],
    services: [CONTRACT_GUARANTEE],
  },
  modeIndemnisation: { franchises: [CONTRACT_GUARANTEE], modeIndemnisationMobilier: [CONTRACT_GUARANTEE] },
} as const;
export type PavraDetail = Read<typeof PAVRA_DETAIL>;

const GOODS_PRO_ACTIVITY = {
  activitePrincipale: 'text',
  activiteSecondaire1: 'text',
  activiteSecondaire2: 'text',
  margeBruteHT: 'number',
  chiffreAffaireGlobalHT: 'number',
  effectifGlobal: 'number',
  perenniteActivite: {
    valeurPerteExploitationTooltip: GUARANTEE_TOOLTIP,
    fraisSupplementairesTooltip: GUARANTEE_TOOLTIP,
    perteValeurVenaleDuFondsCommerceTooltip: GUARANTEE_TOOLTIP,
    afficherAccidentsPersonnesClesTooltip: GUARANTEE_TOOLTIP,
  },
  tranquiliteJuridique: {
    responsabiliteCivileExploitationTooltip: GUARANTEE_TOOLTIP,
    defenseAmiableEtJudiciaireTooltip: GUARANTEE_TOOLTIP,
    protectionJuridiqueEtenduTooltip: GUARANTEE_TOOLTIP,
    afficherResponsabiliteCivileEtProTooltip: GUARANTEE_TOOLTIP,
    exclusionRCObjetsConfiesTooltip: GUARANTEE_TOOLTIP,
    exclusionRCApresLivraisonOuTravauxTooltip: GUARANTEE_TOOLTIP,
    piscineSalleDeSportTooltip: GUARANTEE_TOOLTIP,
    responsabiliteCivileHotelierTooltip: GUARANTEE_TOOLTIP,
  },
  accompagnementActivite: {
    libelleSurcroit: 'text',
    surcroitActiviteTooltip: GUARANTEE_TOOLTIP,
    venteEnToutLieuTooltip: GUARANTEE_TOOLTIP,
    marchandisesTransportesTooltip: GUARANTEE_TOOLTIP,
  },
} as const;
export type GoodsProActivity = Read<typeof GOODS_PRO_ACTIVITY>;

const GOODS_PRO_SITE = {
  adresseComplete: 'text',
  infoComplementaireSite: 'text',
  superficie: 'number',
  valeurMarchandisesPrecieuses: 'number',
  /** A translation key, like the next two members. */
  local: 'text',
  protectionVol: 'text',
  fondsDeCommerce: 'text',
  stockageProduitsDangereux: 'flag',
  grandeChambreFrigorifique: 'flag',
  stockEmballageQuiCouteCher: 'flag',
  garanties: [CONTRACT_GUARANTEE],
} as const;
export type GoodsProSite = Read<typeof GOODS_PRO_SITE>;

const GOODS_PRO_PREMISES = {
  sites: [GOODS_PRO_SITE],
  mesFranchises: {
    franchisesGenerales: 'number',
    franchisesTechniqueBDG: 'value',
    franchisesTechniqueDDE: 'value',
    franchisesTechniqueIncendies: 'value',
    franchisesTechniqueMateriel: 'value',
    franchisesTechniqueRC: 'value',
    franchisesTechniqueVol: 'value',
  },
  mesExtensionsGaranties: [CONTRACT_GUARANTEE],
} as const;

/** The details of a home, professional or motor contract. */
export const CONTRACT_DETAIL = {
  informationGenerale: GENERAL_CONTRACT_DATA,
  /**
   * Some answers use this name for `informationGenerale`. The app copies the data there before it stores the details, so read only that
   * member.
   */
  informationGenerales: GENERAL_CONTRACT_DATA,
  contrat: {
    numero: 'text',
    familleProduit: 'text',
    typeContrat: 'text',
  },
  vehiculeQuatreRoues: [CONTRACT_VEHICLE],
  vehiculeDeuxRoues: [CONTRACT_VEHICLE],
  caravanes: [CONTRACT_VEHICLE],
  remorques: [CONTRACT_VEHICLE],
  /** A home contract has either this member or `detailContratFuePavra`. */
  detailContratCasavel: CASAVEL_DETAIL,
  detailContratFuePavra: PAVRA_DETAIL,
  monActivite: GOODS_PRO_ACTIVITY,
  mesLocaux: GOODS_PRO_PREMISES,
} as const;
export type ContractDetailAnswer = Read<typeof CONTRACT_DETAIL>;

/** The details in the store, where the app has added the contract's number. */
export type ContractDetail = ContractDetailAnswer & {
  informationGenerale: GeneralContractData & { contract: { numero: string } };
};

const PET_RECORD = {
  nom: 'text',
  libelleRace: 'text',
  dateNaissance: 'text',
  /** Number of the animal's chip or tattoo. */
  identifiantReconnaissance: 'text',
  codeSexe: 'text',
  castreOuSterilise: 'any',
  /** Type of the animal, such as "CHAT". */
  codeTypeAnimal: 'text',
  animalDInterieur: 'any',
} as const;

export const PETS_CONTRACT_DETAIL = {
  /** Number of the contract, set by the app. */
  numContrat: 'text',
  dtoContrat: {
    ensembleRisque: {
      animal: PET_RECORD,
      proprietaire: {
        codePostal: 'text',
      },
      option: {
        libelleFormule: 'text',
        garanties: [
          {
            codeGarantie: 'text',
            libelleGarantie: 'text',
            souscrite: 'flag',
          },
        ],
      },
    },
  },
} as const;
export type PetsContractDetail = Read<typeof PETS_CONTRACT_DETAIL>;

/** Values of guarantees and, in other members, their explanations. Most explanations are named like the value plus "Tooltip". */
export type GoodsProGuaranteeGroup = Record<string, boolean | number | string | string[] | GuaranteeTooltip | null | undefined>;
