/*
 * Checks which emergency numbers a customer sees, by feeding small hand-made contracts to
 * `emergencyNumbers`. The first table compares the types of the returned entries in order, so it
 * covers selection, sorting and the place of the breakdown service. The second table keeps the
 * entries for homes and compares their name and phone, which depend on the network, the company
 * and the product code.
 */
import type { Contract } from 'app/customer/api/customer-records';
import { emergencyNumbers } from './emergency-numbers';

/**
 * The name is built from family and company code, so an expected label such as "habitation 67"
 * tells which contract supplied it.
 */
const contract = (familleProduit: string, codeCie = '', systemeOrigine = '', csd = ''): Contract => ({
  numero: csd,
  actif: true,
  systemeOrigine,
  codeCie,
  csd,
  libelle1Contrat: `${familleProduit} ${codeCie}`,
  categorieFamille: { familleProduit },
});
const home = (csd: string) => contract('habitation', '01', '10', csd);
const health = contract('sante', '01', '10', '2806');
const digital = contract('protection-numerique', '01', '10', '263A');
/**
 * What comes back when no contract yields a number: home and vehicles, with the breakdown service
 * inserted after the vehicle number.
 */
const GENERAL = ['habitation', 'auto-moto', 'depannage'];

const HOME = '01 99 00 30 30';
const HOME_OF_EMPLOYEES = '01 99 00 30 60';

// The expected order is that of the family list, not of the contracts: health is passed first in
// the first case but comes out last. The three health contracts give two entries, as the repeated
// one finds its number already taken.
it.each<[string, Contract[], string, boolean, string[]]>([
  ['in order of urgency', [health, home('2531'), contract('auto-moto')], 'AGENT', false, ['auto-moto', 'depannage', 'habitation', 'sante']],
  ['a product code padded with blanks', [home('2531 ')], 'AGENT', false, ['habitation']],
  ['a network without numbers for homes', [home('2531')], 'DIRECT', false, GENERAL],
  ['one number for each company', [contract('sante', '67', '11', '316'), health, health], 'AGENT', false, ['sante', 'sante']],
  ['professional vehicles', [contract('auto-moto-pro')], 'AGENT', false, ['auto-moto-pro', 'depannage']],
  ['vehicles of a business', [contract('vehicules-professionnels')], 'AGENT', false, ['vehicules-professionnels', 'depannage']],
  ['a caravan', [health, contract('caravaning')], 'AGENT', false, ['caravaning', 'depannage', 'sante']],
  ['digital protection for an eligible customer', [digital, health], 'AGENT', true, ['sante', 'protection-numerique']],
  ['digital protection for any other customer', [digital], 'AGENT', false, GENERAL],
  ['a visitor', [], '', false, GENERAL],
])('returns the emergency numbers: %s', (_, contracts, network, hasDigitalProtection, types) => {
  expect(emergencyNumbers(contracts, network, hasDigitalProtection).map(({ type }) => type)).toEqual(types);
});

const UNNAMED = 'emergency.habitation.type.label';

// Product 259F is listed for employees and 2531 isn't, so 2531 gets the general home number. It
// carries the contract's name only if another contract, such as health, has a number; alone, it
// leads to the general list, which has no names.
it.each<[string, Contract[], string, string, string]>([
  ['a home product for employees', [home('259F')], 'SALARIE', 'habitation 01', HOME_OF_EMPLOYEES],
  ['another home product of employees', [health, home('2531')], 'SALARIE', 'habitation 01', HOME_OF_EMPLOYEES],
  ['a home alone, without a number of its own', [home('2531')], 'SALARIE', UNNAMED, HOME_OF_EMPLOYEES],
  ["a car, and a home that isn't sold through agents", [home('2531'), contract('auto-moto')], 'DIRECT', 'habitation 01', HOME],
  ['a home insured by another company', [contract('auto-moto'), contract('habitation', '67')], 'AGENT', 'habitation 67', HOME],
  ['two homes, one with its own number', [contract('habitation', '67'), home('2531')], 'AGENT', 'habitation 01', HOME],
  ['a home without a name', [{ ...home('2531'), libelle1Contrat: '' }], 'AGENT', UNNAMED, HOME],
])('has one number for homes: %s', (_, contracts, network, name, phone) => {
  const homes = emergencyNumbers(contracts, network, false).filter(({ type }) => type === 'habitation');
  // Comparing with a list of one pair also proves that a home is never listed twice.
  expect(homes.map((item) => [item.label || item.labelKey, item.phone])).toEqual([[name, phone]]);
});
