/*
 * Lays out two health documents as lines of text for `letterTo`: the statement of a reimbursement
 * and the printed third-party payment card. The two use different date formats: payments have
 * DDMMYYYY strings for `dayIn`, while cards have milliseconds for `dayOf`.
 */
import type { Customer } from '../customers/customers.ts';
import { dayIn, euros } from '../documents/letters.ts';
import { letterTo } from '../pages/pdf.ts';
import type { Subject } from '../recorded/recorded.ts';
import type { Card } from './cards.ts';
import type { Payment, PaymentDetails } from './payments.ts';

/**
 * Turns capitals into a sentence: "SOINS DENTAIRES" becomes "Soins dentaires". An empty text stays
 * empty.
 */
const words = (text: string): string => text.toLowerCase().replace(/^./, (first) => first.toUpperCase());

export function statement(
  { identifiant, montant, dateCreation }: Payment,
  { frais }: PaymentDetails,
  [customer, { numero }]: Subject,
): Buffer {
  // Each treatment gives three lines and a blank one, which `flatMap` joins into a single list.
  // The blank line also separates the last treatment from the total.
  const care = frais.flatMap((line) => [
    `${words(line.libelleActe)}, ${words(line.personne.prenom)}, le ${dayIn(line.dateSoins)}`,
    `    Frais réels : ${euros.format(line.montantFraisReels)}   Sécurité sociale : ${euros.format(line.montantSecuSociale)}`,
    `    Remboursement Orvantis : ${euros.format(line.montantPrestationsReglees)}`,
    '',
  ]);
  // The total comes from the payment and isn't added up again here.
  const lines = [`Contrat n° ${numero}`, `Règlement n° ${identifiant}`, '', ...care, `Total réglé : ${euros.format(montant)}`];
  return letterTo(customer, 'Décompte de remboursement', lines, dayIn(dateCreation));
}

/**
 * The time zone must be fixed: a card starts at midnight in Paris on 1 January, which is 23:00 on
 * 31 December in UTC, so a machine set to UTC would otherwise print the day before.
 */
const dayOf = (moment: number): string => new Date(moment).toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' });

export function printedCard(card: Card, customer: Customer): Buffer {
  const lines = [
    `Carte n° ${card.numCarte}`,
    card.entete.ligneCartouche42,
    `N° AMC ${card.entete.numeroAMC}`,
    `Valable du ${dayOf(card.dateDebut)} au ${dayOf(card.dateFin)}`,
    '',
    ...card.details.map(({ beneficiaire: { prenom, nom, numINSEE } }) => `${words(prenom)} ${nom}   ${numINSEE}`),
  ];
  // `dateEdition` is in milliseconds, so it needs `dayOf` rather than `dayIn`.
  return letterTo(customer, 'Carte de tiers payant', lines, dayOf(card.dateEdition));
}
