const codes = (processes: string, ...reasons: string[]): string[] =>
  processes.split(' ').flatMap((process) => reasons.map((reason) => `${process}_${reason}`));

const NAME_REASONS = (name: string) => [`TRANSFO_${name}_KO`, `MATCH_${name}_P40_KO`, `MATCH_${name}_S10_KO`];

/** Error codes that concern a single field: the customer stays on the page and corrects it. */
const FIELDS = {
  contractNumber: [
    ...codes('ACTIVATION LOST_ID', 'TRANSFO_CONTRAT_KO', 'CONTRAT_RENTE_INCONNU'),
    ...codes('ACTIVATION', 'LOGIN_AU_LIEU_DU_CONTRAT'),
  ],
  lastname: codes('ACTIVATION LOST_ID', ...NAME_REASONS('NOM')),
  socialReason: codes('ACTIVATION LOST_ID', ...NAME_REASONS('RAISON_SOCIALE')),
  userLogin: codes('LOST_PWD', 'LOGIN_KO'),
};

export type BlamedField = keyof typeof FIELDS;

export const fieldBlamedBy = (code: string): BlamedField | undefined =>
  (Object.keys(FIELDS) as BlamedField[]).find((field) => FIELDS[field].includes(code));

/** Error code for a customer who asks for a lost identifier, but has no account yet. A new account is started instead. */
export const NO_ACCOUNT = 'LOST_ID_COMPTE_NON_EXISTANT';
export const NO_CHANNEL = 'AUCUN_CANAL_A_PROPOSER';

/** Translation keys. */
interface ErrorTexts {
  title: string;
  text?: string;
}

const REQUEST_FORM = 'error.functional.page.technical.error.subtext';

/** The texts of the error page, with the codes for which they are shown. */
const PAGES: (ErrorTexts & { codes: string[] })[] = [
  {
    title: 'error.functional.page.technical.error.title',
    text: REQUEST_FORM,
    codes: [
      ...codes('ACTIVATION LOST_ID LOST_PWD', 'COMPTE_MAL_ACTIVE', 'PERSONNE_INCONNUE', 'RENTIER_PERSONNE_INCONNUE'),
      ...codes('ACTIVATION', 'SOUSCRIPTEUR_INCONNU', 'ADHERENT_INCONNU'),
    ],
  },
  {
    title: 'error.functional.page.no.channel.title',
    text: REQUEST_FORM,
    codes: codes('ACTIVATION LOST_ID LOST_PWD', NO_CHANNEL),
  },
  {
    title: 'error.functional.page.not.yet.eligible.contract.title',
    codes: codes(
      'ACTIVATION_SANS_CONTRAT_ELIGIBLE_EC LOST_ID_SANS_CONTRAT_ELIGIBLE_EC',
      'COLLECTIVE',
      'PRODUIT_SYSTEME_EXCLU',
      'CIE_EXCLUE',
      'CIE_31_EXCLUE',
    ),
  },
  {
    title: 'error.functional.page.no.more.eligible.contract.title',
    codes: codes('ACTIVATION LOST_ID LOST_PWD', 'AUCUN_CONTRAT_ACTIF', 'RENTE_INACTIVE'),
  },
  {
    title: 'error.functional.page.no.eligible.contract.title',
    codes: codes('ACTIVATION LOST_ID', 'SANS_CONTRAT_ELIGIBLE_EC_CIE_30_EXCLUE'),
  },
  { title: 'error.functional.QB.not.eligible.contract.title', codes: codes('ACTIVATION LOST_ID', 'CONTRAT_NON_ELIGIBLE_RESEAU_QB') },
  { title: 'error.functional.page.create.account.title', codes: codes('LOST_PWD', 'LOGIN_A_ACTIVER') },
  {
    title: 'error.functional.page.client_rentier.title',
    text: 'error.functional.page.client_rentier.subtext',
    codes: [...codes('ACTIVATION LOST_ID', 'CLIENT_RENTIER'), ...codes('ACTIVATION', 'RENTIER_PERSONNE_MORALE')],
  },
];

/** Returns the texts for an error code, or for the HTTP status of a failure. */
export const errorTexts = (code: string): ErrorTexts =>
  PAGES.find((page) => page.codes.includes(code)) ?? { title: 'error.functional.page.default.title' };
