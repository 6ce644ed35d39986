/*
 * Answers the requests about single contracts: their details, claim files and payments, proposals
 * and exceptional deposits. Many routes only replay a recording with the differences for the
 * contract; the others compute the answer from the customer's data. Provident lists and the PDF
 * statement share one source of lines, so a payment in the list can also be printed. Deposits
 * share state through the customer's versements: registering one adds the contract, and the
 * eligibility check then looks for it there.
 */
import { randomUUID } from 'node:crypto';
import { BACK_ENDS_PORT, environment } from '../addresses.ts';
import { contract, plain, summary } from '../customers/contracts.ts';
import { contractOf } from '../customers/customers.ts';
import { employers } from '../customers/employers.ts';
import { DONE, Refusal, RETOURS } from '../http/answer.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { confirmedCustomerIn } from '../one-time-codes/codes.ts';
import { letterTo, pdf } from '../pages/pdf.ts';
import { differing } from '../recorded/differences.ts';
import { isRecorded, recordedAbout, recording, type Subject, subjectOf } from '../recorded/recorded.ts';
import { annuityDetails } from './annuities.ts';
import { differences } from './differences.ts';
import { depositRefusals, depositRules } from './retirement.ts';
import { companyLines, employeeLines, type Line, type List, page } from './provident.ts';

const CONTRACTS = '/oapi/oapi-eci-ws/api/user/contrats';
const SAVINGS = '/oapi/oapi-eci-ws/api/epargneWz/contrats/{/numero}';
const PROVIDENT = '/apigee/vuna/prevoyance-sante/v1/private/contrat';
const RETIREMENT = '/apigee/vunret/api/user/contrats/retraite/{/numero}/v1';

/**
 * The name is both the folder of the recordings and the key of their differences, so the two have
 * to match. The differences are looked up once, when the table of routes is built, not at each
 * request.
 */
const details = (name: string) => recordedAbout(`contract-details/${name}`, differences[name]);

const RECORDED_LISTS = { dossiers: 'files', reglements: 'payments' };

/** Returns the claim files or payments of a contract. A company sees those of all its employees, an employee only their own. */
function providentLines(list: List, [{ clientReferent }, { numero, famille }]: Subject): Line[] {
  const isEmployee = famille === 'prevoyance-salarie';
  // Slashes in the number would split the path into folders, so plain removes them. The payments
  // of an employee's contract 467/04417/118 would be looked for in
  // contract-details/prevoyance-employee-payments/46704417118.
  const recorded = `contract-details/prevoyance-${isEmployee ? 'employee-' : ''}${RECORDED_LISTS[list]}/${plain(numero)}`;
  // A recording takes precedence; lines are made up only for contracts without one.
  if (isRecorded(recorded)) return (recording(recorded) as Record<List, Line[]>)[list];
  const { nom, prenom } = clientReferent.infosGeneralesClient;
  // The second part of a company's contract number is the key of its employer: "04417" in
  // 467/04417/118. An unknown key gives an empty string instead of undefined.
  return isEmployee ? employeeLines(list, `${nom} ${prenom}`.toUpperCase()) : companyLines(list, employers[numero.split('/')[1]] ?? '');
}

const providentPage =
  (list: List): Routes[string] =>
  async (call) => {
    const subject = await subjectOf(call);
    // Only the first four digits are matched, and the year stays as it is: 01032015 becomes
    // 01/03/2015.
    const dateEffetContrat = subject[1].dateEffet.replace(/^(..)(..)/, '$1/$2/');
    return { body: { ...page(list, providentLines(list, subject), call.query), dateEffetContrat } };
  };

/** Answers whether an exceptional deposit may be made and, if not, why. */
const eligibility: Routes[string] = async (call) => {
  const [{ clientReferent, versements }, { numero, etatContrat }] = await subjectOf(call);
  // The first reason that applies is the one reported, so a customer without a mobile number gets
  // MOBILE_ABSENT even if the contract has also reached its ceiling. A contract without
  // etatContrat becomes the text "undefined", which doesn't match the pattern.
  const reason =
    (!clientReferent.contactPerso.telPortable && 'MOBILE_ABSENT') ||
    depositRefusals[numero] ||
    (versements.includes(numero) && 'VERSEMENT_EN_COURS') ||
    (/REDUCTION|INACTIF/.test(String(etatContrat)) && 'CONTRAT_INACTIF');
  // One recorded answer serves all contracts; the contract number only selects the differences to
  // apply to it.
  const eligible = differing(recording('exceptional-deposit-service/eligibility/4483102295'), depositRules, numero) as object;
  return {
    body: reason ? { eligible: false, causeInegibilite: { codeMotifIneligibilite: reason, motifIneligibilite: reason } } : eligible,
  };
};

/**
 * The parameter is a placeholder of the URL pattern, not the number of a contract.
 */
const provident = (numero: string): Routes => ({
  [`GET ${PROVIDENT}/${numero}/dossiers`]: providentPage('dossiers'),
  [`GET ${PROVIDENT}/${numero}/reglements`]: providentPage('reglements'),
  [`GET ${PROVIDENT}/${numero}/details`]: details('prevoyance-contract-details'),

  [`GET ${PROVIDENT}/${numero}/dossier/{dossier}/decompte/{reglement}/pdf`]: async (call) => {
    const subject = await subjectOf(call);
    const { dossier, reglement } = call.values;
    // Searches all lines rather than one page of them, so the payment is found wherever it stands
    // in the list.
    const payment = providentLines('reglements', subject).find(({ codeReglementDetail }) => codeReglementDetail === reglement);
    if (!payment) throw new Refusal(404, { message: `There is no payment ${reglement}` });
    const lines = [
      `Contrat n° ${subject[1].numero}`,
      `Dossier n° ${dossier}`,
      `Règlement n° ${reglement}`,
      '',
      `Affilié(e) : ${payment.nomPrenom}`,
      `Garantie : ${payment.familleDeGarantie}`,
      `Période indemnisée : du ${payment.periodeReglementDateDebut} au ${payment.periodeReglementDateFin}`,
      `Montant brut : ${payment.montantBrut} €`,
      `Versé par virement à ${payment.nomPrenomDestinataire}`,
    ];
    return pdf(letterTo(subject[0], 'Décompte de prestations', lines, payment.dateDeReglement));
  },
});

const routes: Routes = {
  [`GET ${CONTRACTS}/mrh/{/numero}/details`]: details('details-contrat'),
  [`GET ${CONTRACTS}/pro/{/numero}/details`]: details('details-contrat'),
  [`GET ${CONTRACTS}/auto/{/numero}/details`]: details('details-contrat'),
  [`GET ${CONTRACTS}/animal/{codeCie}/{/numero}/details`]: details('pet-details-contrat'),
  [`GET ${CONTRACTS}/epargne/v2/{codeCie}/{systemeOrigine}/{csd}/{famille}/{/numero}/details`]: details('rv3100-savings-contract-details'),
  // Computed from the contract's own data instead of a recording. The premium is 0 if the contract
  // has none.
  [`GET ${CONTRACTS}/{{numero}}/reduit`]: async (call) => ({ body: summary((await subjectOf(call))[1]) }),

  [`POST ${SAVINGS}/details`]: details('wz-savings-contract-details'),
  [`POST ${SAVINGS}/transactions`]: details('w-z-transactions'),

  // An adviser's proposals to change the funds. Only savings contracts managed by the system WZ have any.
  [`POST /apigee/${environment.sfePath}/v2.0/propositions`]: async ({ request, body }) => {
    // Here the contract number comes in the body rather than in the URL, so the contract is looked
    // up with contractOf, which answers 404 for a number that the customer doesn't have.
    const { contexte } = JSON.parse(body) as { contexte: { numContrat: string } };
    // The short form usually lacks systemeOrigine; contract derives it from the family.
    const { systemeOrigine } = contract(contractOf(await customerIn(request), contexte.numContrat));
    if (systemeOrigine !== '12') return { body: { messages: [], propositions: [] } };
    // The first proposal can be accepted for twelve more days, whatever today's date is.
    const dateExpiration = new Date(Date.now() + 12 * 86_400_000).toISOString().slice(0, 10);
    const open = { 'propositions.0': { dateExpiration } };
    // "open" isn't a contract number, just the key under which the only set of differences is
    // passed.
    return { body: differing(recording('proposition/list-proposition/60'), { open }, 'open') };
  },

  // First for a company's contract, then for an employee's membership: their numbers are written differently in the URL.
  ...provident('{%numero}'),
  ...provident('{_numero}'),

  [`GET ${RETIREMENT}/infos-generales`]: details('retirement-general-contract-details'),
  [`GET ${RETIREMENT}/repartion-epargne`]: details('retirement-savings-distribution-details'),
  [`GET ${RETIREMENT}/projection-rente`]: details('retirement-pension-projection-details'),
  [`GET ${RETIREMENT}/liste-operations`]: details('retirement-operations-details'),
  [`GET ${RETIREMENT}/liste-fonds`]: details('retirement-funds-details'),
  [`GET ${RETIREMENT}/versement-exceptionnel/eligibilite`]: eligibility,
  [`POST ${RETIREMENT}/versement-exceptionnel/enregistrement`]: async (call) => {
    // Awaited before the deposit is stored, so versements stays unchanged if this call fails.
    const customer = await confirmedCustomerIn(call, (code) => ({ code }));
    // Stores the number as written in the contract, not as in the URL. The eligibility check
    // compares exactly, so 46704417118 would not match 467/04417/118.
    customer.versements.push(contractOf(customer, call.values['numero']).numero);
    return DONE;
  },
  'GET /apigee/vunrent/api/private/rente/v1/{societe}/{/numero}/infos-genrales': async ({ request, values }) => ({
    body: annuityDetails(await customerIn(request), values['numero']),
  }),

  // Gives access to the site where the customer follows the performance of funds.
  'GET /oapi/oapi-eci-ws/api/common/jeton/gef2': async ({ request }) => {
    // The customer isn't needed for the answer, but an error thrown here prevents it from being
    // sent.
    await customerIn(request);
    const urlIvo = `http://localhost:${BACK_ENDS_PORT}/partners/suivi-des-fonds`;
    return { body: { urlIvo, jetonId: randomUUID(), transactionId: randomUUID(), retours: RETOURS } };
  },
};

export default routes;
