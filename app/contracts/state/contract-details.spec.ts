/*
 * Checks the texts and links of `ContractDetailsService` against a real translation service that
 * holds a few French texts. A key without a text comes back unchanged, so many expected values are
 * keys and show which branch was taken. The builders `contract` and `summary` supply the required
 * members, and each case adds those that matter to it.
 */
import { TestBed } from '@angular/core/testing';
import { TranslateService, provideTranslateService } from '@ngx-translate/core';
import type { Navigate } from '@ngxs/router-plugin';
import type { Contract } from 'app/customer/api/customer-records';
import type { ContractGuarantee, ContractSummary } from '../api/contract-detail-records';
import { ContractDetailsService } from './contract-details.service';

/**
 * `given` is spread last, so a case can replace any default.
 */
const contract = (familleProduit: string, given: Partial<Contract> = {}): Contract => ({
  numero: '12/A 3',
  actif: true,
  systemeOrigine: '10',
  categorieFamille: { familleProduit },
  ...given,
});
const summary = (given: Partial<ContractSummary>): ContractSummary => ({ contract: { numero: '12/A 3' }, ...given });

describe('the texts that contract pages share', () => {
  let service: ContractDetailsService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    // "TROC" is missing here on purpose for the payment cases: the service then has to show "-"
    // instead of the bare key.
    TestBed.inject(TranslateService).setTranslation('fr', {
      'contract.payment.CHEQUE': 'Chèque',
      'contract.payment.debit.auto.monthly': 'les {{ dayOfMonth }} du mois',
      'contract.assistance.JURIDIQUE_PHONE': '01 99',
    });
    TestBed.inject(TranslateService).use('fr');
    service = TestBed.inject(ContractDetailsService);
  });

  // A monthly debit shows its day if it has one. Other periods select a key, and a debit without a
  // period falls back to "unique".
  it.each([
    [undefined, {}, '-'],
    ['CHEQUE', {}, 'Chèque'],
    ['TROC', {}, '-'],
    ['PRELEVEMENT', { periodicite: 'MENSUEL', jourPrelevement: '05' }, 'les 05 du mois'],
    ['PRELEVEMENT', { periodicite: 'VRAI_MENSUEL' }, 'contract.payment.debit.auto'],
    ['PRELEVEMENT_SIEGE', { periodicite: 'QUADRIMESTRIEL' }, 'contract.payment.debit.quarterly'],
    ['PRELEVEMENT_O', {}, 'contract.payment.debit.unique'],
  ])('show payment by %s, %j, as %s', (method, given, expected) => {
    expect(service.getPaymentMethodLabel(contract('sante', given), method)).toBe(expected);
  });

  // The two members have different formats: "0801" is month and day, 1 August, while "02012020" is
  // day, month and year, 2 January 2020.
  const dates = summary({ dateEcheance: '0801', dateEffet: '02012020' });

  // A home contract prefers its own dates and falls back to the summary. For "sante" the
  // contract's dates are ignored even if present, and "epargne" has no due date although the
  // summary holds one.
  it.each([
    ['habitation', { dateEcheancePrincipale: '0701', dateEffet: '01022021' }, dates, '01 juillet', '01/02/2021'],
    ['habitation', {}, dates, '01 août', '02/01/2020'],
    ['sante', { dateEcheancePrincipale: '0701', dateEffet: '01022021' }, dates, '01 août', '02/01/2020'],
    ['epargne', {}, dates, '-', '02/01/2020'],
    ['sante', {}, undefined, '-', '-'],
  ])('show the due date and the start date of %s with %j', (family, given, held, due, effect) => {
    const own = contract(family, given);
    // The template string turns a `CalendarDate` into its text and leaves "-" as it is.
    expect([service.getDueDate(own, held), `${service.getEffectiveDate(own, held)}`]).toEqual([due, effect]);
  });

  // The same amount "0.0" is shown as "-" when the product code marks a migrated contract, and as
  // "0.0 €" otherwise.
  it.each<[ContractGuarantee, string | undefined, string | string[]]>([
    [{ type: 'CHAINE', valeur: 'mrh.maison' }, undefined, 'mrh.maison'],
    [{ type: 'EURO', valeur: '0.0' }, undefined, '0.0 €'],
    [{ type: 'EURO', valeur: '0.0' }, '259F ', '-'],
    [{ type: 'BOOLEAN', valeur: 'true' }, undefined, 'mrh.maResidence.oui'],
    [{ type: 'LIST', listValeur: ['a'] }, undefined, ['a']],
  ])('show the feature %j of a home with the product %s as %j', (feature, csd, expected) => {
    expect(service.getResidenceValByType(feature, contract('habitation', { csd }))).toEqual(expected);
  });

  it('contain the phone number for assistance', () => {
    const { title, items } = service.handleAssistanceTitle('protection-juridique');
    // Text and link are concatenated: the sentence has an empty link, and the number "01 99" is
    // followed by its link without the space.
    expect([title, ...items.map(({ text, url }) => text + url)]).toEqual([
      'contract.assistance.title.juridique',
      'contract.contact.text',
      '01 99tel:0199',
    ]);
  });

  it('link to online forms even if the title or the number contains a slash', () => {
    const [{ label, open }] = service.getFormsItems(['Relevé / solde'], contract('sante'));
    expect(label).toBe('Relevé / solde');
    // The path is an array whose later entries the router takes as whole segments, so the slashes
    // in title and number don't split them. The title is in lower case here but not in the label.
    expect((open as Navigate).path).toEqual(['/', 'demande-en-ligne', 'sante', 'relevé / solde', '12/A 3']);
  });
});
