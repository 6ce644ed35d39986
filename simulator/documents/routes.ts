/*
 * Answers the requests for document lists and PDF downloads about contracts, claims, savings and
 * annuities. A handler first finds the customer, or the customer with one contract, from the
 * request, and then returns a list as the body or passes a letter to `pdf`. Downloads from the
 * contract and annuity lists search the customer's own list again, so an identifier from elsewhere
 * ends in a 404. The letters for claims and savings are instead written straight from the values
 * in the request.
 */
import { Refusal, RETOURS } from '../http/answer.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { letterTo, pdf } from '../pages/pdf.ts';
import { subjectOf } from '../recorded/recorded.ts';
import { annuityDocumentsOf, documentsOf, everyDocumentOf, generated } from './documents.ts';
import { annuityLetter, dayIn, documentLetter } from './letters.ts';

const CONTRACTS = '/oapi/oapi-eci-ws/api/user/contrats';
const SAVINGS = '/oapi/oapi-eci-ws/api/epargneWz/document';
const ANNUITIES = '/apigee/vunclient/api/private/clients/v1/documents';

/**
 * Describes the expected JSON, but the cast checks nothing at runtime. `detailAttestation` is a
 * list of coded values, searched by `code`.
 */
interface CertificateRequest {
  dtoAttestation: { libelleAttestation: string; detailAttestation: { code: string; libelle: string }[] };
}

/** Returns the document, or refuses the request if the customer doesn't have it. */
function found<Found>(document: Found | undefined): Found {
  // Throwing here lets callers use the result of a `find` directly, without a check of their own.
  if (!document) throw new Refusal(404, { message: 'The customer has no such document' });
  return document;
}

const routes: Routes = {
  [`GET ${CONTRACTS}/documents`]: async ({ request }) => ({ body: everyDocumentOf(await customerIn(request)) }),
  [`GET ${CONTRACTS}/{%numero}/documents`]: async (call) => ({ body: documentsOf(await subjectOf(call)) }),
  'GET /oapi/oapi-eci-ws/api/editique/documents/{%numero}/{id}/binaires': async (call) => {
    const subject = await subjectOf(call);
    // The identifier in the path is text, so `numeroCourrier` is turned into a string before the
    // strict comparison.
    const document = generated(documentsOf(subject)).find(({ numeroCourrier }) => String(numeroCourrier) === call.values['id']);
    return pdf(documentLetter(found(document), subject));
  },
  [`POST ${CONTRACTS}/{%numero}/attestation`]: async (call) => {
    const { libelleAttestation: libelleDocument, detailAttestation } = (JSON.parse(call.body) as CertificateRequest).dtoAttestation;
    // Removes the slashes from the French date, for example "05/03/2025" to "05032025", because
    // `documentLetter` expects DDMMYYYY and puts them back.
    const dateGeneration = new Date().toLocaleDateString('fr-FR').replaceAll('/', '');
    // The order of the codes here puts the first name before the surname, whatever their order in
    // the request. A missing code yields an empty array, which `flatMap` drops.
    const pupil = ['PRENOM_BENEF', 'NOM_BENEF'].flatMap((name) => detailAttestation.find(({ code }) => code === name)?.libelle ?? []);
    // The fixed type makes `linesOf` write a certificate, while the requested title decides which
    // cover it lists.
    const letter = { libelleDocument, typeDocument: 'ATTESTATION', dateGeneration };
    // With neither name, the join gives an empty string. It must become `undefined`, since only
    // that triggers the default of `documentLetter`, the customer's name.
    return pdf(documentLetter(letter, await subjectOf(call), pupil.join(' ') || undefined));
  },
  [`GET ${CONTRACTS}/epj/{%numero}/sinistres/{sinistre}/documentGDS/{nom}/download`]: async (call) => {
    const [customer, { numero }] = await subjectOf(call);
    // The name is percent-encoded in the path, so "Rapport%20final" gives the title "Rapport
    // final". A malformed escape makes `decodeURIComponent` throw.
    const title = decodeURIComponent(call.values['nom']);
    return pdf(letterTo(customer, title, [`Contrat n° ${numero}`, `Sinistre n° ${call.values['sinistre']}`]));
  },
  'POST /oapi/oapi-eci-ws/api/editique/emails/releveInformations': async ({ request }) => {
    // The result isn't needed, but awaiting the call means that a rejection prevents the success
    // answer.
    await customerIn(request);
    return { body: { retours: RETOURS, message: 'Votre demande a été transmise.', ok: true } };
  },

  [`POST ${SAVINGS}/priips/kid/{produit}/{date}`]: async ({ request, values }) => {
    const lines = [`Produit ${values['produit']}`, 'Ce document vous aide à comprendre ce produit et à le comparer à d’autres.'];
    // The date in the path must be DDMMYYYY, since `dayIn` just adds the slashes.
    return pdf(letterTo(await customerIn(request), 'Document d’informations clés', lines, dayIn(values['date'])));
  },
  // The URL in the list of letters ends with the letter's date.
  [`POST ${SAVINGS}/{nom}`]: async ({ request, values, body }) => {
    const { url } = JSON.parse(body) as { url: string };
    const lines = ['Nous vous invitons à conserver ce document.'];
    // Takes the last eight characters as DDMMYYYY: a URL that ends with "31122024" gives
    // "31/12/2024". Anything after the date in the URL would shift this.
    return pdf(letterTo(await customerIn(request), decodeURIComponent(values['nom']), lines, dayIn(url.slice(-8))));
  },

  [`GET ${ANNUITIES}`]: async ({ request }) => ({ body: annuityDocumentsOf(await customerIn(request)) }),
  [`GET ${ANNUITIES}/rente/{rente}/{id}/binary`]: async ({ request, values }) => {
    const customer = await customerIn(request);
    // Compares without a conversion, because `numeroCourrier` is already a string in an
    // `AnnuityDocument`.
    const document = annuityDocumentsOf(customer).find(({ numeroCourrier }) => numeroCourrier === values['id']);
    return pdf(annuityLetter(found(document), customer));
  },
};

export default routes;
