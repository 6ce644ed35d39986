import type { Read } from 'app/core/http/in-form';
// Dates are "DDMMYYYY" texts unless a comment says otherwise, and amounts are in euros. Only members marked with "!" are always there.

const PERSON_NAME = {
  nom: 'text',
  prenom: 'text',
} as const;
const INSURED = { ...PERSON_NAME, dateNaissance: 'text' } as const;
const HOLDER = { ...PERSON_NAME, adresse: { codePostal: 'text' } } as const;

const WZ_SAVINGS_FUND = {
  libelle: 'text',
  codeIsin: 'text',
  montant: 'number',
  nbrPart: 'number',
  valeurPart: 'number',
  dateValeur: 'text',
  prixRevient: 'number',
  latence: 'number',
  /** A fraction: 0.1 means 10 %. */
  tauxLatence: 'number',
} as const;

const SAVINGS_MOVEMENT = {
  dateEffet: 'text',
  libelle: 'text',
  montantBrut: 'number',
  montantNet: 'number',
  groupe: 'text',
  url: 'text',
} as const;
export type SavingsMovement = Read<typeof SAVINGS_MOVEMENT>;

/** A savings contract managed by the system WZ. */
export const WZ_SAVINGS_CONTRACT_DETAILS = {
  statut: 'text',
  'contrat!': {
    'numContrat!': 'text',
    epargneAtteinte: {
      montantEpargneAtteinte: 'number',
      repartition: [WZ_SAVINGS_FUND],
    },
    versements: {
      totalInvesti: 'number',
    },
    rachats: {
      montantTotalRachete: 'number',
    },
    caracteristiques: {
      dateEffetAdhesion: 'text',
      dateEffetFiscale: 'text',
      dureeAdhesion: 'value',
      dureeAdhesionLibelle: 'text',
      fiscalite: 'text',
      modeGestion: 'text',
    },
    assures: { assure: INSURED, coAssure: INSURED },
    contractants: { contractant: HOLDER, coContractant: HOLDER },
    optionPrevoyance: {
      libelleOptionPrevoyance: 'text',
    },
    indicateurs: {
      existenceVersementProgramme: 'flag',
    },
    infoVLP: {
      suspendu: 'flag',
      periodicite: 'text',
      dateProchainPrelevement: 'text',
      fonds: ['any'],
    },
    listeMouvements: [SAVINGS_MOVEMENT],
    listeAvenants: [
      {
        dateEnvoi: 'text',
        groupe: 'text',
        typeAvenant: 'text',
        url: 'text',
      },
    ],
    listeEtatsSituation: [
      {
        dateEtatSituation: 'text',
        url: 'text',
      },
    ],
    listeIFU: [
      {
        dateIFU: 'text',
        libelle: 'text',
        url: 'text',
      },
    ],
  },
} as const;
export type WzSavingsContractDetails = Read<typeof WZ_SAVINGS_CONTRACT_DETAILS>;

/** An operation that the customer may request. */
const WZ_TRANSACTION = {
  'code!': 'text',
  libelle: 'text',
} as const;
export type WzTransaction = Read<typeof WZ_TRANSACTION>;

export const WZ_TRANSACTIONS = { habilitationTransactions: { transactions: [WZ_TRANSACTION] } } as const;
export type WzTransactions = Read<typeof WZ_TRANSACTIONS>;

/** A savings contract managed by the system RV3100. */
export const RV3100_SAVINGS_CONTRACT_DETAILS = {
  disclaimer: 'text',
  epargne: {
    epargneAtteinte: {
      montantEpargneAtteinte: 'number',
    },
    /** Numbers are French texts ("1894,36") or "-", and dates are "DD/MM/YYYY" texts. */
    repartitions: [
      {
        libelle: 'text',
        montant: 'text',
        nbrPart: 'text',
        valeurPart: 'text',
        dateValeur: 'text',
      },
    ],
    epargneCumul: {
      montantTotalVersementsNet: 'number',
      montantTotalRetraitsBrut: 'number',
    },
    mouvements: [SAVINGS_MOVEMENT],
  },
  /** Without this member, the answer counts as incomplete. */
  informationsGenerales: {
    dateEffetAdhesion: 'text',
    dateTerme: 'text',
    dureeAdhesion: 'value',
    fiscalite: 'text',
  },
  assure: PERSON_NAME,
  retours: [
    {
      codeRetour: 'text',
      libelleRetour: 'text',
    },
  ],
} as const;
export type Rv3100SavingsContractDetails = Read<typeof RV3100_SAVINGS_CONTRACT_DETAILS>;

/** Access to the site on which customers follow their funds. */
export const GEF_TOKEN = {
  'urlIvo!': 'text',
  /** Valid for one visit. */
  'jetonId!': 'text',
  transactionId: 'text',
  retours: [
    {
      codeRetour: 'text',
      libelleRetour: 'text',
      typeRetour: 'text',
    },
  ],
} as const;
export type GefToken = Read<typeof GEF_TOKEN>;
