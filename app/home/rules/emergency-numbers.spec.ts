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
  [
    'in the order of urgency',
    [health, home('2531'), contract('auto-moto')],
    'AGENT',
    false,
    ['auto-moto', 'depannage', 'habitation', 'sante'],
  ],
  ['employees have homes of their own', [home('2531'), health], 'SALARIE', false, ['sante']],
  ['and a number of their own', [home('259F')], 'SALARIE', false, ['habitation']],
  ['a code that is padded with blanks', [home('2531 ')], 'AGENT', false, ['habitation']],
  ['a network without help at home', [home('2531')], 'DIRECT', false, GENERAL],
  ['one number for each company', [contract('sante', '67', '11', '316'), health, health], 'AGENT', false, ['sante', 'sante']],
  ['professional vehicles', [contract('auto-moto-pro')], 'AGENT', false, ['auto-moto-pro', 'depannage']],
  ['digital protection of a company', [digital, health], 'AGENT', true, ['sante', 'protection-numerique']],
  ['digital protection of anybody else', [digital], 'AGENT', false, GENERAL],
  ['a visitor', [], '', false, GENERAL],
])('finds whom to call: %s', (_, contracts, network, hasDigitalProtection, types) => {
  expect(emergencyNumbers(contracts, network, hasDigitalProtection).map(({ type }) => type)).toEqual(types);
});
