import type { ContractDetail } from 'app/contracts/api/contract-detail-records';
import type { Contract } from 'app/contracts/api/customer-records';
import { contractsOfClaimFamily, declaredVehicle, otherVehicles } from './claim-contracts';
import { isAsked } from './occupancy';

const contract = (familleProduit: string, libelle2Contrat = ''): Contract =>
  ({ numero: '1', libelle2Contrat, categorieFamille: { familleProduit } }) as Contract;

const motorbike = { immatriculation: 'AA-123-AA', marque: 'PEUGEOT' };
const car = { immatriculation: 'BB-123-BB' };
const detail = (own: Partial<ContractDetail>) => own as ContractDetail;

describe('what a claim is about', () => {
  it.each([
    ['MRH', ['habitation']],
    ['AUTO', ['vehicules-professionnels', 'auto-moto']],
    ['JURIDIC', ['protection-juridique']],
    ['', ['sante']],
  ])('is one of the contracts of the family "%s"', (family, expected) => {
    const all = ['habitation', 'vehicules-professionnels', 'sante', 'auto-moto', 'protection-juridique'].map((name) => contract(name));
    expect(contractsOfClaimFamily(all, family).map(({ categorieFamille }) => categorieFamille?.familleProduit)).toEqual(expected);
  });

  it.each([
    [detail({ vehiculeDeuxRoues: [motorbike], vehiculeQuatreRoues: [car] }), ['AA123AA - PEUGEOT']],
    [detail({ vehiculeQuatreRoues: [car, car] }), []],
    [detail({ caravanes: [motorbike] }), []],
    [undefined, []],
  ])('may be another vehicle than the car of the contract: %j', (held, labels) => {
    expect(otherVehicles(contract('auto-moto'), held).map(({ libelle2Contrat }) => libelle2Contrat)).toEqual(labels);
  });

  it.each([
    ['AA123AA - PEUGEOT', [car], 'AA-123-AA'],
    ['Formule Tous Risques', [car], 'BB-123-BB'],
    ['Formule Tous Risques', [{ immatriculation: '' }], ''],
    ['Formule Deux-Roues', [], 'AA-123-AA'],
  ])('is the vehicle that the label names, else the car: %s', (label, vehiculeQuatreRoues, plate) => {
    const vehicle = declaredVehicle(contract('auto-moto', label), detail({ vehiculeDeuxRoues: [motorbike], vehiculeQuatreRoues }));
    expect(vehicle?.immatriculation).toBe(plate);
  });

  it.each([
    ['LOCATAIRE', 'Non', 'Oui', ['rentFurnished', 'holiday', 'holidayDate']],
    ['PROPRIETAIRE_NON_OCCUPANT', 'Non', 'Oui', ['rentFurnished', 'occupantInPlace']],
    ['PROPRIETAIRE_NON_OCCUPANT', 'Oui', 'Non', ['rentFurnished', 'occupantInPlace', 'holiday']],
    ['PROPRIETAIRE_OCCUPANT', 'Oui', 'Oui', []],
  ])('raises questions of its own for a home: %s, tenant %s, notice %s', (quality, occupantInPlace, holiday, expected) => {
    const answers = { quality, occupantInPlace, holiday, rentFurnished: '', holidayDate: '' };
    const questions = ['rentFurnished', 'occupantInPlace', 'holiday', 'holidayDate'] as const;
    expect(questions.filter((question) => isAsked(question, answers))).toEqual(expected);
  });
});
