import type { AnnuityDematChannel, AnnuityStatusCode } from 'app/contracts/rules/annuity-codes';
import { Read, oneOf } from 'app/core/http/in-form';

// Dates are "DDMMYYYY" texts unless a comment says otherwise, and amounts are in euros. Only members whose names end in "!" are always
// there.

const NETWORK = {
  code: 'text',
  libelle: 'text',
} as const;
export type Network = Read<typeof NETWORK>;

/** The texts are codes from the reference tables. */
const PERSONAL_SITUATION = {
  situationMaritale: 'text',
  codeQualiteOccupant: 'text',
  codeProfession: 'text',
  codeTrancheRevenu: 'text',
  nbEnfants: 'number',
} as const;
export type PersonalSituation = Read<typeof PERSONAL_SITUATION>;

const PROFESSIONAL_SITUATION = {
  codeApe: 'text',
  siretNumber: 'text',
  formeJuridique: 'text',
  finExerciceComptable: 'text',
  /** Code of the turnover range. */
  ca: 'text',
} as const;
export type ProfessionalSituation = Read<typeof PROFESSIONAL_SITUATION>;

const GENERAL_CUSTOMER_DATA = {
  /** The customer's identifier in the group's repository. */
  idRce: 'text',
  nom: 'text',
  prenom: 'text',
  /** Code of the customer's title, such as "01" for "Monsieur". The back end misspells the member's name. */
  civiliteCient: 'text',
  raisonSociale: 'text',
  dateNaissance: 'text',
  /** "PART" a private person, "PRO" a professional, "PE" a small company, "ENT" a company. */
  profil: 'text',
  reseau: NETWORK,
  /** Code of the main intermediary. */
  codeIntermediaire: 'text',
  situationPerso: PERSONAL_SITUATION,
  situationPro: PROFESSIONAL_SITUATION,
} as const;
export type GeneralCustomerData = Read<typeof GENERAL_CUSTOMER_DATA>;

const CUSTOMER_ADDRESS = {
  complementAdresse1: 'text',
  complementAdresse2: 'text',
  adresseData: 'text',
  lieuDitBp: 'text',
  codePostal: 'text',
  ville: 'text',
  pays: 'text',
} as const;
export type CustomerAddress = Read<typeof CUSTOMER_ADDRESS>;

const AFFILIATE_DATA = {
  /** Whether the customer is an employee of the insurer's group. */
  flagAffilieUES: 'flag',
  gestionDeleguee: 'flag',
  idsRceEntreprisesAffilie: ['text'],
  /** Whether the customer's company may join the wellness programme. */
  eligiblePulsariaEntreprise: 'flag',
  /** 1 active, 2 being cancelled, 3 being activated, anything else inactive. */
  statutPulsariaEntreprise: 'number',
  statutPulsariaAffilie: 'number',
  /** Member number of the wellness programme. */
  identifiantAffiliePulsaria: 'text',
} as const;
export type AffiliateData = Read<typeof AFFILIATE_DATA>;

const COMMERCIAL_ADVISER = {
  nom: 'text',
  prenom: 'text',
  numeroTelephone: 'line',
  telephoneMobile: 'line',
} as const;

const CLIENT_REFERENT = {
  infosGeneralesClient: GENERAL_CUSTOMER_DATA,
  contactPerso: {
    mail: 'line',
    telPortable: 'line',
    telFixe: 'line',
  },
  contactPro: {
    mail: 'line',
  },
  /** The address for claims. The one that customers see and change is loaded separately, but changes are copied here, too. */
  adresse: CUSTOMER_ADDRESS,
  donneesAffilie: AFFILIATE_DATA,
  /** The adviser, for customers of the salaried advisers' network. */
  conseillerCommercial: COMMERCIAL_ADVISER,
} as const;
export type ClientReferent = Read<typeof CLIENT_REFERENT>;

const PRODUCT_CATEGORY = {
  /** Heading under which the contract is listed. */
  bloc: 'text',
  /** Code of the product family, such as those in `ProductFamily`. */
  familleProduit: 'text',
  dematFiliere: oneOf<'IARD' | 'SANTE' | 'PREVOYANCE' | 'RETRAITE' | 'EPARGNE'>(),
  libelleProduitTranscode: 'text',
  idImageFamille: 'text',
  sphere: oneOf<'PERSO' | 'PRO' | ''>(),
} as const;
export type ProductCategory = Read<typeof PRODUCT_CATEGORY>;

const CONTRACT_CLAIM = {
  'id!': 'text',
  dateSurvenance: 'text',
  dateSaisie: 'text',
  dateCloture: 'text',
  statut: 'text',
  cdeNature: 'text',
  codeBilan: 'text',
  codeResponsabiliteAssureDroitCommun: 'text',
  cumulReglementsAssure: 'number',
  montantTotalDesReglements: 'number',
  /** May be padded with spaces. */
  numeroImmatriculation: 'text',
  systemeOrigine: 'text',
} as const;
export type ContractClaim = Read<typeof CONTRACT_CLAIM>;

const CONTRACT = {
  'numero!': 'text',
  /** May still be set after the end of a group contract. Use `isActiveContract`. */
  actif: 'flag',
  /** The back office that manages the contract. */
  systemeOrigine: 'text',
  /** Type of a group contract. It only has a meaning if `systemeOrigine` is `COMPANY_ORIGIN_SYSTEM`. */
  contractType: 'text',
  codeCie: 'text',
  codePtf: 'text',
  csd: 'text',
  codeProduit: 'text',
  dateEffet: 'text',
  /** May be in the future. */
  dateResiliation: 'text',
  /** "MMDD". For an employee's provident contract, it may also be a full date. */
  dateEcheancePrincipale: 'text',
  periodicite: 'text',
  /** Day of the month of the direct debit. */
  jourPrelevement: 'value',
  modePaiement: 'text',
  /** Yearly premium. */
  cotisation: 'number',
  enDelegationPrestation: 'flag',
  enDelegationFraisMedicaux: 'flag',
  libelle1Contrat: 'text',
  libelle2Contrat: 'text',
  libelle3Contrat: 'text',
  /** Shown once the contract has ended. */
  address: 'text',
  categorieFamille: PRODUCT_CATEGORY,
  listSinistre: [CONTRACT_CLAIM],
  /** State of a retirement contract. */
  etatContrat: 'text',
} as const;
export type Contract = Read<typeof CONTRACT>;

const ANNUITY = {
  'idRente!': 'text',
  idRentier: 'text',
  /** The contract from which the annuity arises. */
  idContrat: 'text',
  /** True for a running or deferred annuity. */
  active: 'flag',
  statutCode: oneOf<AnnuityStatusCode>(),
  dematFiliere: oneOf<AnnuityDematChannel>(),
  /** The company that pays the annuity. */
  societeRente: 'text',
  dateEffet: 'text',
  dateFin: 'text',
} as const;
export type Annuity = Read<typeof ANNUITY>;

/** "HH:MM", or "ND" where not available. */
const OPENING_HOURS = {
  heureOuverture1: 'text',
  heureFermeture1: 'text',
  heureOuverture2: 'text',
  heureFermeture2: 'text',
} as const;
export type OpeningHours = Read<typeof OPENING_HOURS>;

const WEEK = {
  lundi: OPENING_HOURS,
  mardi: OPENING_HOURS,
  mercredi: OPENING_HOURS,
  jeudi: OPENING_HOURS,
  vendredi: OPENING_HOURS,
  samedi: OPENING_HOURS,
  dimanche: OPENING_HOURS,
} as const;
export type WeekdayName = keyof typeof WEEK;

const INTERMEDIARY_OFFICE = {
  /** Identifier of the point of sale. */
  idPointVente: 'text',
  nom: 'text',
  telephone1: 'line',
  email: 'line',
  adresse: { ligne1: 'text', ligne2: 'text', ligne3: 'text', ligne4: 'text', ligne5: 'text', ligne6: 'text' },
  horaires: WEEK,
} as const;
export type IntermediaryOffice = Read<typeof INTERMEDIARY_OFFICE>;

const INTERMEDIARY = {
  codeIntermediaire: 'text',
  email: 'line',
  reseau: NETWORK,
  urlPhotoAgence: 'text',
  /** Whether the intermediary calls customers back. */
  flagDemandeDeRappel: 'flag',
  bureau: INTERMEDIARY_OFFICE,
} as const;
export type Intermediary = Read<typeof INTERMEDIARY>;

/** The customer's global view, as the back end sends it. */
export const VISION_CLIENT = {
  'clientReferent!': CLIENT_REFERENT,
  /** Active and ended contracts of all back offices. */
  listeContrats: [CONTRACT],
  listeRentes: [ANNUITY],
  listeIntermediaires: [INTERMEDIARY],
  /** Other records of the same customer. */
  listeClientsDoublons: [{ donneesAffilie: AFFILIATE_DATA }],
  /** Whether the customer may change personal data. */
  modificationInfosPerso: 'flag',
} as const;
export type VisionClient = Read<typeof VISION_CLIENT>;
