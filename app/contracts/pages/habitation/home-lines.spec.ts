/*
 * Checks homeLines together with the real view and details services and the real French texts, so
 * a changed translation can break these tests as well as a changed rule. Small factories build the
 * contract and the detail record, and the shown helper turns the resulting lines into an object of
 * label and value, as a customer would read them. The cases go through the product lines one by
 * one, then the conversion of premiums and records with hardly any data.
 */
import { TestBed } from '@angular/core/testing';
import { TranslateService, provideTranslateService } from '@ngx-translate/core';
import type { Contract } from 'app/customer/api/customer-records';
import contractTexts from '../../../../assets/i18n/contract.fr.json';
import homeTexts from '../../../../assets/i18n/mrh.fr.json';
import type { ContractDetail, HomeResidence } from '../../api/contract-detail-records';
import { ContractDetailsService } from '../../state/contract-details.service';
import { HabitationViewService } from '../../state/habitation-view.service';
import { homeLines } from './home-lines';

/**
 * Only the product name varies, since it is what makes homeLines choose a different product line
 * in these tests.
 */
const contract = (libelleProduitTranscode: string): Contract => ({
  numero: '1',
  actif: true,
  systemeOrigine: '10',
  periodicite: 'MENSUEL',
  categorieFamille: { familleProduit: 'habitation', libelleProduitTranscode },
});
/**
 * This premium is a number, while the one in the Casavel record is a text with a currency sign.
 * Both forms must end up as a readable amount.
 */
const general = (periodicite = 'MENSUEL', cotisationTTC = 340.09) => ({ contract: { numero: '1', cotisationTTC, periodicite } });
/**
 * Serves two product lines, "Formule Confort" and "Multirisques", which keep their residence in
 * the same place. The product name then decides which lines are filled.
 */
const pavra = (residence: HomeResidence): ContractDetail => ({
  informationGenerale: general(),
  detailContratFuePavra: { residence },
});
/**
 * The general record still holds 340.09 here, so an expected amount based on 120.60 also proves
 * that the premium was taken from the Casavel record.
 */
const casavel = (residence: HomeResidence, periodicite?: string, cotisationTTC = '120,60 €'): ContractDetail => ({
  informationGenerale: general(periodicite),
  detailContratCasavel: { cotisationTTC, residence },
});

describe('the lines of a home contract', () => {
  let view: HabitationViewService;
  // Assigned before each test, because it uses the services of the freshly configured test bed.
  let shown: (product: string, detail: ContractDetail) => Record<string, string>;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const translate = TestBed.inject(TranslateService);
    // The labels come from both files. The spread merges only the top level, so for a key that is
    // in both the home texts would win.
    translate.setTranslation('fr', { ...contractTexts, ...homeTexts });
    translate.use('fr');
    view = TestBed.inject(HabitationViewService);
    const details = TestBed.inject(ContractDetailsService);
    // Answers an empty key itself, as some lines have an empty label and instant expects a key.
    const text = (key: string) => (key ? (translate.instant(key) as string) : '');
    // Drops lines without a value, as the screen does, and replaces the no-break spaces of French
    // number formats by plain ones, so that expected amounts can be typed normally. Two lines with
    // the same label would collapse into the later one.
    shown = (product, detail) =>
      Object.fromEntries(
        homeLines(contract(product), detail, { view, details, text })
          .filter(({ value }) => value)
          .map(({ label, value }) => [text(label), value!.replace(/[\u00a0\u202f]/g, ' ')]),
      );
  });

  it('show the address, the costs and further features for the newest product', () => {
    const residence: HomeResidence = {
      qualiteProprietaire: 'mrh.pavra.maresidence.occupant.loc',
      typeResidence: 'Résidence principale',
      typeResident: 'mrh.pavra.maresidence.residencePrincipale',
      investisseur: false,
      rue: 'rue des Tilleuls',
      ville: '69003 LYON',
      residence: [
        { libelle: 'mrh.pavra.maresidence.capital.objets.valeur', type: 'EURO', valeur: '17500.0' },
        { libelle: 'mrh.pavra.maresidence.batiment.classe', type: 'BOOLEAN', valeur: 'false' },
      ],
    };
    // The comparison is exact, so an additional line fails the test. The premium is a yearly one
    // here: 340.09 / 12 = 28.34. The surface and the payment method are missing from the record
    // and appear as "-", and "17500.0" keeps its spelling because further features don't pass
    // through the euro format.
    expect(shown('Formule Confort', pavra(residence))).toEqual({
      'Résidence principale': 'rue des Tilleuls 69003 LYON',
      "Statut de l'occupant": 'Locataire',
      'Cotisation mensuelle': '28,34 €',
      Résidence: "d'une surface développée de - m²",
      'Mode de paiement': '-',
      'Capital assuré pour les objets de valeur': '17500.0 €',
      'Bâtiment classé ou inscrit': 'Non',
    });
  });

  it('show the dwelling, its outbuildings and the insured contents for the previous product', () => {
    const residence: HomeResidence = {
      libelleResidence: 'mrh.maresidence.residenceSecondaire',
      valeurFormule: 'mrh.maresidence.formuleD2',
      typeDomicile: 'mrh.maresidence.maison',
      nbPieces: 5,
      etage: 'mrh.maresidence.etageDernier',
      surfaceDependances: 0,
      montantCapitalMobilier: 950.5,
      valeurPreventionVol: 'B1',
      rue: '5 chemin des Genêts',
      codePostal: '07140',
    };
    // Only the listed lines are compared. An outbuilding surface of 0 counts as none and gives
    // "Non", and 950.5 is filled up to two decimals.
    expect(shown('Multirisques', pavra(residence))).toMatchObject({
      'Résidence secondaire': '5 chemin des Genêts 07140',
      Formule: 'Domicile confort D2',
      'Nature du logement': 'Maison De 5 pièces principales',
      Étage: 'Dernier',
      'Dépendances (au-delà  100m²)': 'Non',
      'Capital mobilier assuré': '950,50 €',
      'Prévention de vol': expect.stringMatching(/^Equipé du niveau de protection B1 /),
    });
    // The counterpart: one room takes the singular, and a surface of 24 replaces the placeholder
    // in the text.
    expect(shown('Multirisques', pavra({ typeDomicile: 'mrh.maresidence.maison', nbPieces: 1, surfaceDependances: 24 }))).toMatchObject({
      'Nature du logement': 'Maison De 1 pièce principale',
      'Dépendances (au-delà  100m²)': '24 m²',
    });
  });

  it('show the alarm for the oldest product, and remote monitoring only if there is any', () => {
    const residence: HomeResidence = {
      clause18: false,
      clauses: ['a', 'b'],
      capitalMobilier: 25000,
      numeroEtRue: '3 rue Haute',
      typeResidence: 'Maison',
    };
    const without = shown('Casavel PNO', casavel(residence));
    expect(without).toMatchObject({ 'Alarme agrée': 'Non', 'Clause(s) particulière(s)': 'a,b', 'Capital mobilier assuré': '25 000,00 €' });
    // Needed on its own, because toMatchObject would not notice an additional line.
    expect(without).not.toHaveProperty('Télésecurité');
    expect(shown('Casavel PNO', casavel({ clause18: true }))).toMatchObject({ 'Alarme agrée': 'Oui', Télésecurité: 'Oui' });
  });

  // The text of 120,60 € covers one period, whose length in months is the divisor, except that a
  // monthly premium stays as it is: 120.60 / 12 = 10.05, / 3 = 40.20, / 4 = 30.15 and / 6 = 20.10.
  it.each([
    ['MENSUEL', '120,60 €'],
    ['ANNUEL_A', '10,05 €'],
    ['TRIMESTRIEL', '40,20 €'],
    ['QUADRIMESTRIEL', '30,15 €'],
    ['SEMESTRIEL', '20,10 €'],
  ])('convert a premium with the periodicity %s to %s a month', (periodicity, expected) => {
    expect(shown('Casavel Occupant', casavel({}, periodicity))['Cotisation mensuelle']).toBe(expected);
  });

  it('leave out missing values', () => {
    // Has neither of the two product records, so no residence can be found.
    const bare = { informationGenerale: { contract: { numero: '1' } } };
    // The payment method remains because its "-" is a value. The exact comparison also ensures
    // that a missing "Multirisques" residence isn't reported as having no outbuildings.
    for (const product of ['', 'Multirisques', 'Casavel PNO']) expect(shown(product, bare)).toEqual({ 'Mode de paiement': '-' });
  });
});
