import { annuityDetails } from '../contract-details/annuities.ts';
import { contract as fullContract } from '../customers/contracts.ts';
import type { Customer } from '../customers/customers.ts';
import { letterTo } from '../pages/pdf.ts';
import type { Subject } from '../recorded/recorded.ts';
import type { GeneratedDocument } from './documents.ts';

export const euros = new Intl.NumberFormat('fr-FR', { style: 'currency', currency: 'EUR' });

export const dayIn = (text: string): string => text.replace(/^(..)(..)/, '$1/$2/');

function linesOf({ typeDocument, dateGeneration }: GeneratedDocument, [customer, { dateEffet, cotisation = 0 }]: Subject): string[] {
  const { prenom, nom } = customer.clientReferent.infosGeneralesClient;
  if (typeDocument === 'ATTESTATION')
    return [
      `Orvantis certifie que ${[prenom, nom].filter(Boolean).join(' ')} est titulaire du contrat désigné ci-dessus,`,
      `en vigueur depuis le ${dayIn(dateEffet)}.`,
      '',
      `Ce document est établi le ${dayIn(dateGeneration)} pour servir et valoir ce que de droit.`,
    ];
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

export function documentLetter(document: GeneratedDocument, subject: Subject): Buffer {
  const [customer, inShort] = subject;
  const { libelle1Contrat, libelle2Contrat } = fullContract(inShort);
  const lines = [`${libelle1Contrat} - ${libelle2Contrat}`, `Contrat n° ${inShort.numero}`, '', ...linesOf(document, subject)];
  return letterTo(customer, document.libelleDocument, lines, dayIn(document.dateGeneration));
}

export interface AnnuityDocument {
  libelleDocument: string;
  numeroRente: string;
  numeroCourrier: string;
  dateGeneration: string;
}

export function annuityLetter({ numeroRente, libelleDocument, dateGeneration }: AnnuityDocument, customer: Customer): Buffer {
  const { dateEffetRente, montantRevalorisation } = annuityDetails(customer, numeroRente);
  const { prenom, nom } = customer.clientReferent.infosGeneralesClient;
  const lines = [
    `Rente n° ${numeroRente}`,
    '',
    `Orvantis certifie verser à ${prenom} ${nom} une rente depuis le ${dateEffetRente.split('-').reverse().join('/')}.`,
    `Montant annuel brut : ${euros.format(montantRevalorisation)}`,
  ];
  return letterTo(customer, libelleDocument, lines, dayIn(dateGeneration));
}
