/*
 * Checks which contracts a claim family covers, what a claim on a vehicle contract can be declared
 * for, and which questions about a home are asked. Small builders make records with little more
 * than the fields that the rules read. Expected lists are compared in order, since the main
 * vehicle has to come first.
 */
import type { ContractDetail } from 'app/contracts/api/contract-detail-records';
import type { Contract } from 'app/customer/api/customer-records';
import { claimSubjects, contractsOfClaimFamily } from './claim-contracts';
import { isAsked } from './occupancy';

const contract = (familleProduit: string, libelle2Contrat = ''): Contract => ({
  numero: '1',
  libelle2Contrat,
  categorieFamille: { familleProduit },
});

const motorbike = { immatriculation: 'AA-123-AA', marque: 'PEUGEOT' };
const car = { immatriculation: 'BB-123-BB' };
const detail = (own: Partial<ContractDetail>) => own as ContractDetail;

describe('the subject of a claim', () => {
  // The empty string is no known family, so the last row gets the contract that belongs to none.
  // Results keep the order of the input, which puts "vehicules-professionnels" before "auto-moto".
  it.each([
    ['MRH', ['habitation']],
    ['AUTO', ['vehicules-professionnels', 'auto-moto']],
    ['JURIDIC', ['protection-juridique']],
    ['', ['sante']],
  ])('is one of the contracts of the family "%s"', (family, expected) => {
    const all = ['habitation', 'vehicules-professionnels', 'sante', 'auto-moto', 'protection-juridique'].map((name) => contract(name));
    expect(contractsOfClaimFamily(all, family).map(({ categorieFamille }) => categorieFamille?.familleProduit)).toEqual(expected);
  });

  // A single car is the main vehicle and keeps the contract's label. The three cars of the last
  // row leave no main vehicle, so only vehicles are listed; the empty one has nothing to form a
  // name from and falls back to "Formule".
  it.each([
    [
      'the car of the contract, then its other vehicles',
      { vehiculeDeuxRoues: [motorbike], vehiculeQuatreRoues: [car] },
      ['Formule BB-123-BB', 'AA123AA - PEUGEOT AA-123-AA'],
    ],
    ['the only vehicle', { caravanes: [motorbike] }, ['Formule AA-123-AA']],
    ['the contract as a whole while its details are missing', undefined, ['Formule ']],
    [
      'each of several vehicles',
      { vehiculeDeuxRoues: [motorbike], vehiculeQuatreRoues: [{ ...car, marque: 'PEUGEOT' }, { marque: 'PEUGEOT', modele: '208' }, {}] },
      ['BB123BB - PEUGEOT BB-123-BB', 'PEUGEOT - 208 ', 'Formule ', 'AA123AA - PEUGEOT AA-123-AA'],
    ],
  ])('is %s', (_, held, subjects) => {
    const found = claimSubjects(contract('auto-moto', 'Formule'), held && detail(held));
    expect(found.map(({ product, vehicle }) => `${product.libelle2Contrat} ${vehicle?.immatriculation ?? ''}`)).toEqual(subjects);
  });

  // The label has the plate without hyphens, so AA-123-AA matches only once its own are removed.
  // This match outranks the rule that picks the only car.
  it('is first the vehicle that the label names', () => {
    const held = detail({ vehiculeDeuxRoues: [motorbike], vehiculeQuatreRoues: [car] });
    const named = claimSubjects(contract('auto-moto', 'Ma moto AA123AA'), held);
    expect(named.map(({ vehicle }) => vehicle?.immatriculation)).toEqual(['AA-123-AA', 'BB-123-BB']);
  });

  // A stored answer has no effect while its own question is hidden: in the second row the notice
  // is "Oui", but without a tenant in place neither the notice nor its date is asked.
  it.each([
    ['LOCATAIRE', 'Non', 'Oui', ['rentFurnished', 'holiday', 'holidayDate']],
    ['PROPRIETAIRE_NON_OCCUPANT', 'Non', 'Oui', ['rentFurnished', 'occupantInPlace']],
    ['PROPRIETAIRE_NON_OCCUPANT', 'Oui', 'Non', ['rentFurnished', 'occupantInPlace', 'holiday']],
    ['PROPRIETAIRE_OCCUPANT', 'Oui', 'Oui', []],
  ])('decides which questions about a home are asked: %s, tenant %s, notice %s', (quality, occupantInPlace, holiday, expected) => {
    const answers = { quality, occupantInPlace, holiday, rentFurnished: '', holidayDate: '' };
    const questions = ['rentFurnished', 'occupantInPlace', 'holiday', 'holidayDate'] as const;
    expect(questions.filter((question) => isAsked(question, answers))).toEqual(expected);
  });
});
