/*
 * Plays the back end for customers who can't log in: those who open an account, or have lost their
 * login or password. The page loads the captcha's script from here, and each POST request must
 * first spend one of its tokens before its body is read. `validationInfo` then finds the customer
 * and returns the ways to reach them, or throws a refusal whose code tells the app what went
 * wrong. The second request only checks the password, and changes nothing.
 */
import { readFileSync } from 'node:fs';
import type {
  AccountRequest,
  ActivationValidationInfo,
  IdentificationRequest,
  ProposedChannel,
} from '../../app/account-access/api/account-access-records.ts';
import { plain } from '../customers/contracts.ts';
import { type Customer, customers } from '../customers/customers.ts';
import { DONE, Refusal } from '../http/answer.ts';
import type { Call, Routes } from '../http/router.ts';

/** A customer who has a contract but no account yet. */
const NEWCOMER = { number: '0061840275', name: 'Marchand' };

const refuse = (codeRetour: string) => new Refusal(400, { retours: [{ codeRetour, libelleRetour: codeRetour }] });

/**
 * Shared by both POST requests and all visitors for as long as the simulator runs, so a token
 * spent on the first request can't serve for the second.
 */
const spent = new Set<string>();

/** Accepts each captcha token only once. */
function checkToken({ query }: Call): void {
  const token = query.get('g-recaptcha-response') ?? '';
  if (!token.startsWith('jeton-') || spent.has(token)) throw new Refusal(403, { message: 'The captcha token is spent, or none' });
  spent.add(token);
}

/** Converts a text to the app's format: uppercase, without accents. */
const typed = (text: string | null | undefined) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toUpperCase();

/**
 * Only the customer's own number goes through `typed`, so the number sought must already be in the
 * app's format.
 */
const ownerOf = (number: string): Customer | undefined =>
  [...customers.values()].find(({ contrats, rentes = [] }) =>
    [...contrats.map(({ numero }) => numero), ...rentes.map(({ idRentier }) => idRentier)].some(
      (own) => typed(plain(own)) === plain(number),
    ),
  );

/**
 * Returns the ways to send the customer a message. E-mail addresses and phone numbers are partly hidden, as the customer isn't logged in.
 * The street is hidden from those who only know the login.
 */
function channelsOf({ clientReferent: { contactPerso, adresse } }: Customer, knowsOnlyLogin: boolean): ProposedChannel[] {
  const { mail, telPortable } = contactPerso;
  const adresseData = knowsOnlyLogin ? '*****' : adresse.adresseData;
  return [
    ...(telPortable ? [{ typeCanal: 'MOBILE', tel: `${telPortable.slice(0, 2)} ** ** ** ${telPortable.slice(-2)}` } as const] : []),
    ...(mail ? [{ typeCanal: 'EMAIL', email: mail.replace(/(?<=^..)[^@]+/, '*****') } as const] : []),
    ...(mail || telPortable ? [{ typeCanal: 'COURRIER', adresse: { ...adresse, adresseData, lieuDitBp: undefined } } as const] : []),
  ];
}

function validationInfo({ typeDemande, identifiant, nom, raisonSociale }: IdentificationRequest): ActivationValidationInfo {
  // Lets a test choose a refusal by typing its code as the login: `LOST_ID_X` is answered with the
  // code `LOST_ID_X`.
  if (/^(ACTIVATION|LOST_ID|LOST_PWD|CAPTCHA)_/.test(identifiant)) throw refuse(identifiant);
  const account = [...customers].find(([login]) => typed(login) === identifiant)?.[1];
  if (typeDemande === 'LOST_PWD' && !account) throw refuse('LOST_PWD_LOGIN_KO');
  if (typeDemande === 'ACTIVATION' && account) throw refuse('ACTIVATION_LOGIN_AU_LIEU_DU_CONTRAT');
  const isNew = identifiant === NEWCOMER.number;
  // The newcomer borrows the record of `particulier` for the ways to reach them, but keeps their
  // own name for the check below.
  const owner = account ?? (isNew ? customers.get('particulier') : ownerOf(identifiant));
  if (!owner) throw refuse(`${typeDemande}_TRANSFO_CONTRAT_KO`);
  const general = owner.clientReferent.infosGeneralesClient;
  const name = typed(isNew ? NEWCOMER.name : (general.raisonSociale ?? general.nom));
  if (nom !== undefined && nom !== name) throw refuse(`${typeDemande}_TRANSFO_NOM_KO`);
  if (raisonSociale !== undefined && raisonSociale !== name) throw refuse(`${typeDemande}_TRANSFO_RAISON_SOCIALE_KO`);
  if (isNew && typeDemande === 'LOST_ID') throw refuse('LOST_ID_COMPTE_NON_EXISTANT');
  return { espaceClientCree: !isNew, listeCanauxProposes: channelsOf(owner, typeDemande === 'LOST_PWD') };
}

const script = readFileSync(new URL('captcha.js', import.meta.url), 'utf8');

/** The requests of customers who can't log in. The simulator doesn't send any message. */
const routes: Routes = {
  'GET /captcha/api.js': () => ({ headers: { 'content-type': 'text/javascript; charset=utf-8' }, body: script }),
  'POST /oapi/oapi-eci-ws/api/users/accounts/activation/v6/validationInfo': (call) => {
    checkToken(call);
    return { body: validationInfo(JSON.parse(call.body) as IdentificationRequest) };
  },
  'POST /oapi/oapi-eci-ws/api/users/accounts/activation/v6/demande': (call) => {
    checkToken(call);
    const { typeDemandeEtape, majMdp, mdp } = JSON.parse(call.body) as AccountRequest;
    if (majMdp && !mdp) throw refuse(`${typeDemandeEtape}_MDP_KO`);
    return DONE;
  },
};

export default routes;
