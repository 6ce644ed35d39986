/*
 * Holds what sets some retirement contracts apart from the recorded answers, as tables keyed by
 * contract number. The main table is keyed first by the name of a recording, then by contract; its
 * savings are computed by one helper from a list of percentages, and its fund lists are drawn from
 * the same funds, so that names and ISIN codes agree between the two answers. The two deposit
 * tables are read by the eligibility route: one gives a reason to refuse, the other changes the
 * answer when a deposit is allowed.
 */
import {
  RETIREMENT_AT_CEILING,
  REDUCED_RETIREMENT,
  RETIREMENT_WITH_MANY_FUNDS,
  RETIREMENT_WITH_ONE_FUND,
  RETIREMENT_WITHOUT_FUNDS,
  RETIREMENT_WITHOUT_IBAN,
} from '../customers/variations.ts';
import type { Differences } from '../recorded/differences.ts';

const euroFund = { libelle: 'Fonds en euros Retraite', codeIsin: null, codeFamille: '01', numeroFonds: 1 };

const REGIONS = ['Monde', 'Europe', 'Amérique', 'Asie', 'Pays émergents'];
const KINDS = ['Actions', 'Obligations', 'Petites Entreprises', 'Immobilier', 'Climat', 'Santé', 'Technologies', 'Infrastructures'];
/**
 * Eight kinds times five regions give 40 funds, with the regions varying fastest. The fund at
 * index 3 is "Avenir Actions Asie", number 103, code XX0004481033. Starting at 100 keeps the
 * number at three digits, so every code has twelve characters.
 */
const fortyFunds = KINDS.flatMap((kind) => REGIONS.map((region) => `Avenir ${kind} ${region}`)).map((libelle, at) => ({
  libelle,
  codeIsin: `XX000448${String(100 + at)}${at % 10}`,
  codeFamille: '02',
  numeroFonds: 100 + at,
}));

/** Returns savings that are divided among funds. The first percentage is that of the euro fund. */
function savings(...shares: number[]) {
  const total = 48_250.4;
  // An amount times a percentage is already in cents, so rounding and then dividing by 100 gives
  // euros: 48250.4 at 31.5 % is 1519887.6, which becomes 15198.88.
  const part = (percent: number) => Math.round(total * percent) / 100;
  // The other shares take every third fund, so seven of them use indexes 0 to 18 and mix kinds and
  // regions. The 40 funds suffice for 14 such shares. With savings(100) there are none, and the
  // list of unit-linked funds is empty.
  const [inEuros = 0, ...others] = shares;
  const day = '18/12/2026';
  return {
    montantEpargneAdate: total,
    supportEuro: part(inEuros),
    supportUC: Math.round(100 * (total - part(inEuros))) / 100,
    montantTransfert: total,
    listeSupportsEuro: [
      { nomSupport: euroFund.libelle, montantSupport: part(inEuros), pourcentageSupport: inEuros, dateValorisation: day },
    ],
    listeSupportsUC: others.map((pourcentageSupport, at) => ({
      nomSupport: fortyFunds[at * 3].libelle,
      codeIsin: fortyFunds[at * 3].codeIsin,
      montantSupport: part(pourcentageSupport),
      pourcentageSupport,
      dateValorisation: day,
    })),
  };
}

/**
 * Has the same fields as the result of savings, with empty lists instead of absent ones, but a
 * null transfer amount.
 */
const nothingSaved = {
  montantEpargneAdate: 0,
  supportEuro: 0,
  supportUC: 0,
  montantTransfert: null,
  listeSupportsEuro: [],
  listeSupportsUC: [],
};

/** Differences from the recorded retirement plan, by the name of the recording. */
export const retirement: Record<string, Differences> = {
  'retirement-general-contract-details': {
    // contract of the customer "salarie"
    '467/04417/118': {
      datePrevueDepartRetraite: '01/03/2057',
      optionReversion: 'Sans réversion',
      conjoint: null,
      coordonneesBancaires: { nomTitulaireCompte: 'MENUISERIE KERBRAT' },
    },
    [REDUCED_RETIREMENT]: { reduitContrat: true },
    [RETIREMENT_WITH_ONE_FUND]: {
      optionSortie: 'Avec engagement de sortie en rente',
      tauxSortieRente: '100',
      clauseBeneficiaire: { type: 'Clause libre', contenu: 'Ma sœur Agathe Aubertin, à défaut mes héritiers.' },
      modePaiement: 'Chèque',
      dateProchainPrelevement: null,
    },
    [RETIREMENT_WITHOUT_FUNDS]: { totalVersementNetFromOuvertureContrat: 0 },
  },
  'retirement-savings-distribution-details': {
    [RETIREMENT_WITH_MANY_FUNDS]: savings(31.5, 22.25, 14, 11.75, 8.2, 6.1, 4.05, 2.15),
    [RETIREMENT_WITH_ONE_FUND]: savings(100),
    [RETIREMENT_WITHOUT_FUNDS]: nothingSaved,
  },
  'retirement-pension-projection-details': {
    [RETIREMENT_WITH_ONE_FUND]: { rente62: null, rente65: 1700, rente67: null, contratProroge: true },
    [RETIREMENT_WITHOUT_FUNDS]: { rente62: null, rente65: null, rente67: null },
  },
  'retirement-operations-details': { [RETIREMENT_WITHOUT_FUNDS]: { listeOperations: [] } },
  'retirement-funds-details': {
    [RETIREMENT_WITH_MANY_FUNDS]: { listeFonds: [euroFund, ...fortyFunds] },
    [RETIREMENT_WITH_ONE_FUND]: { listeFonds: [euroFund] },
    [RETIREMENT_WITHOUT_FUNDS]: { listeFonds: [] },
  },
};

/** Reasons why some contracts can't receive a deposit online. */
export const depositRefusals: Partial<Record<string, string>> = {
  [RETIREMENT_AT_CEILING]: 'PLAFOND_ATTEINT',
  [RETIREMENT_WITHOUT_IBAN]: 'IBAN_ABSENT',
};

/** Differences from the recorded rules for a deposit: how it is split among the funds, and its limit. */
export const depositRules: Differences = {
  [RETIREMENT_WITH_MANY_FUNDS]: { reglesRepartitions: { modeGestion: 'Gestion pilotée : Dynamique Vestalio' } },
  [RETIREMENT_WITH_ONE_FUND]: {
    reglesRepartitions: { repartitionUCEuro: 'EURO' },
    reglesCotisations: { montantRestantPossibleAnneeFiscale: 0 },
  },
};
