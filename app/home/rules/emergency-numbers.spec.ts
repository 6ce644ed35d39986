import type { Contract } from 'app/contracts/api/customer-records';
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
const home = contract('habitation');
const health = contract('sante', '01', '10', '2806');
const digital = contract('protection-numerique', '01', '10', '263A');
const GENERAL = ['habitation', 'auto-moto', 'depannage'];

it.each<[string, Contract[], string, boolean, string[]]>([
  ['in the order of urgency', [health, home, contract('auto-moto')], 'AGENT', false, ['auto-moto', 'depannage', 'habitation', 'sante']],
  ['any home, beside what is less urgent', [contract('obseques'), home], 'SALARIE', false, ['habitation', 'obseques']],
  ['a code that is padded with blanks', [contract('sante', '01', '10', '2806 ')], 'AGENT', false, ['sante']],
  ['a product without help', [contract('sante', '01', '10', '2531')], 'AGENT', false, GENERAL],
  ['one number for each company', [contract('sante', '67', '11', '316'), health, health], 'AGENT', false, ['sante', 'sante']],
  ['professional vehicles', [contract('auto-moto-pro')], 'AGENT', false, ['auto-moto-pro', 'depannage']],
  ['digital protection of a company', [digital, health], 'AGENT', true, ['sante', 'protection-numerique']],
  ['digital protection of anybody else', [digital], 'AGENT', false, GENERAL],
  ['a visitor', [], '', false, GENERAL],
])('finds whom to call: %s', (_, contracts, network, hasDigitalProtection, types) => {
  expect(emergencyNumbers(contracts, network, hasDigitalProtection).map(({ type }) => type)).toEqual(types);
});

it('gives customers of the employee network their own number for a home', () => {
  const [phone, others] = ['SALARIE', 'AGENT'].map((network) => emergencyNumbers([home], network, false)[0].phone);
  expect(phone).not.toBe(others);
});
