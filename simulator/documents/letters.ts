/*
 * Builds the text of customer letters and hands it to `letterTo`, which returns them as a
 * `Buffer`. For contract documents, `documentLetter` writes a heading about the contract and takes
 * the body from `linesOf`, which chooses it by document type. Annuities have a separate path,
 * because their data comes from `annuityDetails` and not from a contract. The money and date
 * helpers are exported, so the health letters print amounts and days in the same way.
 */
import { annuityDetails } from '../contract-details/annuities.ts';
import { type ContractInShort, contract as fullContract } from '../customers/contracts.ts';
import { type Customer, fullName } from '../customers/customers.ts';
import { letterTo } from '../pages/pdf.ts';
import type { Subject } from '../recorded/recorded.ts';
import type { GeneratedDocument } from './documents.ts';

/**
 * Rounds to cents and uses a decimal comma, so 8.333 is printed as 8,33 €.
 */
export const euros = new Intl.NumberFormat('fr-FR', { style: 'currency', currency: 'EUR' });

/**
 * Expects DDMMYYYY and only inserts slashes: "05032025" becomes "05/03/2025". Nothing is checked,
 * so a date in another order would be printed with its parts in the wrong places.
 */
export const dayIn = (text: string): string => text.replace(/^(..)(..)/, '$1/$2/');

/** What a certificate confirms, by a word in its title. */
const COVER = {
  scolaire: [
    'les dommages causés à autrui pendant les activités scolaires et périscolaires, trajets compris',
    'les accidents corporels subis pendant ces activités',
  ],
  véhicule: [
    'la responsabilité civile des conducteurs du véhicule désigné ci-dessus, obligatoire pour circuler',
    'l’assistance en cas d’accident ou de panne',
  ],
  adhésion: [
    'les frais de santé en complément de la Sécurité sociale : soins, hospitalisation, optique, dentaire',
    'les mêmes frais pour les bénéficiaires inscrits au contrat',
  ],
  professionnelle: [
    'les locaux, le matériel et les marchandises : incendie, dégâts des eaux, vol, bris de glace',
    'la responsabilité civile liée à l’activité professionnelle',
  ],
  habitation: [
    'le logement désigné ci-dessus et son contenu : incendie, dégâts des eaux, vol, bris de glace',
    'la responsabilité civile de l’occupant et de sa famille',
  ],
};

/**
 * Just the three fields that a letter needs, so that the attestation route can build one itself
 * without an entry from the document list.
 */
type Letter = Pick<GeneratedDocument, 'libelleDocument' | 'typeDocument' | 'dateGeneration'>;

/**
 * Tests the type in order: certificate, then premium notice. Any other type gets the general text
 * at the end, so a new type works without a change here.
 */
function linesOf({ libelleDocument, typeDocument, dateGeneration }: Letter, contract: ContractInShort, insured: string): string[] {
  // Without a premium in the contract, the notice prints 0,00 € instead of failing on an undefined
  // amount.
  const { dateEffet, cotisation = 0 } = contract;
  if (typeDocument === 'ATTESTATION') {
    // The first word of `COVER` found in the title wins, so the order of its keys matters if a
    // title contains two of them. The match respects case and accents: "Attestation scolaire"
    // selects `scolaire`, but "Scolaire" would not. The fallback has the same shape as an entry, a
    // word and its lines, so that the destructuring works without a match.
    const [, cover] = Object.entries(COVER).find(([word]) => libelleDocument.includes(word)) ?? ['', ['les garanties prévues au contrat']];
    return [
      `Orvantis certifie assurer ${insured} depuis le ${dayIn(dateEffet)} pour :`,
      ...cover.map((line) => `-  ${line}`),
      '',
      `Ce document est établi le ${dayIn(dateGeneration)} pour servir et valoir ce que de droit.`,
      '',
      '',
      'Pour Orvantis,',
      'le service clients',
    ];
  }
  // The monthly amount is the annual one divided by 12 and rounded only when printed: 600 gives
  // 50,00 €, and 100 gives 8,33 €.
  if (typeDocument === 'COTISATION')
    return [
      'Votre contrat est reconduit pour une année.',
      '',
      `Cotisation annuelle, taxes comprises : ${euros.format(cotisation)}`,
      `Soit par mois : ${euros.format(cotisation / 12)}`,
      '',
      'Le montant est prélevé sur votre compte le 5 de chaque mois.',
    ];
  return [
    'Nous vous adressons ce document au sujet du contrat désigné ci-dessus.',
    'Nous vous invitons à le conserver avec vos documents contractuels.',
    '',
    'Votre interlocuteur habituel reste à votre disposition pour toute question.',
  ];
}

/** `insured` is the name of the person for whom a certificate is written, by default the customer. */
export function documentLetter(letter: Letter, [customer, inShort]: Subject, insured = fullName(customer)): Buffer {
  const { libelle1Contrat, libelle2Contrat } = fullContract(inShort);
  const { numero, listPrecisionContrat = [] } = inShort;
  // The precisions are spread into the same list, so a contract without them ends after its second
  // label with no dangling separator.
  const about = [libelle1Contrat, libelle2Contrat, ...listPrecisionContrat].join(' - ');
  const lines = [about, `Contrat n° ${numero}`, '', ...linesOf(letter, inShort, insured)];
  return letterTo(customer, letter.libelleDocument, lines, dayIn(letter.dateGeneration));
}

/**
 * `dateGeneration` is DDMMYYYY, as `dayIn` expects. `numeroCourrier` isn't printed: the download
 * route uses it to find the document.
 */
export interface AnnuityDocument {
  libelleDocument: string;
  numeroRente: string;
  numeroCourrier: string;
  dateGeneration: string;
}

export function annuityLetter({ numeroRente, libelleDocument, dateGeneration }: AnnuityDocument, customer: Customer): Buffer {
  const { dateEffetRente, montantRevalorisation } = annuityDetails(customer, numeroRente);
  // The start date of the annuity is year first with hyphens, unlike `dateGeneration`, so it is
  // reversed here and doesn't go through `dayIn`: "2020-03-01" becomes "01/03/2020".
  const lines = [
    `Rente n° ${numeroRente}`,
    '',
    `Orvantis certifie verser à ${fullName(customer)} une rente depuis le ${dateEffetRente.split('-').reverse().join('/')}.`,
    `Montant annuel brut : ${euros.format(montantRevalorisation)}`,
  ];
  return letterTo(customer, libelleDocument, lines, dayIn(dateGeneration));
}
