import type { Contract } from 'app/customer/api/customer-records';
import { emergencyNumbers } from './emergency-numbers';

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
const GENERAL = ['habitation', 'auto-moto', 'depannage'];

it.each<[string, Contract[], string, boolean, string[]]>([
  ['in order of urgency', [health, home('2531'), contract('auto-moto')], 'AGENT', false, ['auto-moto', 'depannage', 'habitation', 'sante']],
  ['no number for a home product that employees do not have', [home('2531'), health], 'SALARIE', false, ['sante']],
  ['a home product for employees', [home('259F')], 'SALARIE', false, ['habitation']],
  ['a product code padded with blanks', [home('2531 ')], 'AGENT', false, ['habitation']],
  ['a network without numbers for homes', [home('2531')], 'DIRECT', false, GENERAL],
  ['one number for each company', [contract('sante', '67', '11', '316'), health, health], 'AGENT', false, ['sante', 'sante']],
  ['professional vehicles', [contract('auto-moto-pro')], 'AGENT', false, ['auto-moto-pro', 'depannage']],
  ['digital protection for an eligible customer', [digital, health], 'AGENT', true, ['sante', 'protection-numerique']],
  ['digital protection for any other customer', [digital], 'AGENT', false, GENERAL],
  ['a visitor', [], '', false, GENERAL],
])('returns the emergency numbers: %s', (_, contracts, network, hasDigitalProtection, types) => {
  expect(emergencyNumbers(contracts, network, hasDigitalProtection).map(({ type }) => type)).toEqual(types);
});
