/*
 * Runs from top to bottom, with one section for each kind of file, and sends all output through
 * `write`. The demo customer is the common input of the letters, statements and cards. Existing
 * files are overwritten, but a file whose document no longer exists stays in the folder.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { demoCustomer, demoRecords } from '../simulator/customers/demo.ts';
import { annuityDocumentsOf, everyDocumentOf, generated } from '../simulator/documents/documents.ts';
import { annuityLetter, documentLetter } from '../simulator/documents/letters.ts';
import type { Card } from '../simulator/health/cards.ts';
import { printedCard, statement } from '../simulator/health/letters.ts';
import { paymentDetails, paymentsOf } from '../simulator/health/payments.ts';
import { isRecorded, recording } from '../simulator/recorded/recorded.ts';

// Writes the demo data that come from the simulator: the customer's records, and the PDF files of documents, reimbursements and health
// insurance cards. Run this after a change of the records or the documents: npx -c "node tools/demo-data.ts"
const DEMO = new URL('../assets/demo/', import.meta.url);

/**
 * Takes a path relative to assets/demo. Bytes, such as a PDF, are written as they are; anything
 * else becomes indented JSON.
 */
function write(path: string, content: unknown) {
  const file = new URL(path, DEMO);
  mkdirSync(new URL('.', file), { recursive: true });
  writeFileSync(file, content instanceof Uint8Array ? content : `${JSON.stringify(content, null, 2)}\n`);
}

for (const [path, record] of Object.entries(demoRecords)) write(`${path}.json`, record);

/**
 * Each document must name a contract of the demo customer: the `!` only satisfies the compiler and
 * checks nothing at run time.
 */
const contractOf = (number: string) => demoCustomer.contrats.find(({ numero }) => numero === number)!;
for (const document of generated(everyDocumentOf(demoCustomer))) {
  const letter = documentLetter(document, [demoCustomer, contractOf(document.numeroContrat)]);
  write(`documents/binary-editic-document/${document.numeroCourrier}.pdf`, letter);
}
for (const document of annuityDocumentsOf(demoCustomer)) {
  write(`documents/binary-annuity-document/${document.numeroCourrier}.pdf`, annuityLetter(document, demoCustomer));
}

// Contracts without recorded reimbursements are skipped, so they get no statements.
for (const contract of demoCustomer.contrats.filter(({ numero }) => isRecorded(`health/insured-reimbursements/${numero}`))) {
  for (const payment of paymentsOf([demoCustomer, contract])) {
    const details = paymentDetails([demoCustomer, contract], payment.identifiant);
    write(
      `health/download-binary-reimbursement-details-file/${payment.identifiant}.pdf`,
      statement(payment, details, [demoCustomer, contract]),
    );
  }
}

const { eCarteTPs } = (recording('health/third-party-cards') as { resultat: { eCarteTPs: Card[] } }).resultat;
/**
 * JSON can't hold raw bytes, so each printed card is stored as base64, in the order of the
 * recorded cards.
 */
const datas = eCarteTPs.map((card) => ({ data: printedCard(card, demoCustomer).toString('base64') }));
write('health/third-party-cards.pdf.json', { resultat: { datas } });
