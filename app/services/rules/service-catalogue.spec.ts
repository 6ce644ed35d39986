/*
 * Checks which service IDs the catalogue yields for sample customers. The helpers build small
 * customer views that carry a profile, contracts and membership data, and the tests compare the
 * resulting IDs including their order.
 */
import type { VisionClient } from 'app/customer/api/customer-records';
import { includedServices, seniorsServices } from './service-catalogue';

const contract = { numero: '1', actif: true, systemeOrigine: '10', categorieFamille: { familleProduit: 'sante' } };
/**
 * `more` is spread at the top level of the view, where contracts belong, while `donneesAffilie`
 * goes inside `clientReferent`.
 */
const customer = (profil: string, more: Partial<VisionClient> = {}, donneesAffilie = {}): VisionClient => ({
  clientReferent: { infosGeneralesClient: { profil, reseau: { code: 'A', libelle: 'AGENT' } }, donneesAffilie },
  ...more,
});
/**
 * The same contract is used for private and company profiles, so differences between those cases
 * come from the profile and the other data given.
 */
const covered = { listeContrats: [contract] };
const member = { idsRceEntreprisesAffilie: ['1'], statutPulsariaEntreprise: 1 };

it.each<[string, VisionClient, string[]]>([
  ['an unknown customer', { clientReferent: {} }, ['tamiro']],
  [
    'a private person',
    customer('PART', covered),
    ['individual-teleconsultation', 'individual-white-card', 'riskwell', 'tamiro', 'found-it'],
  ],
  ['a company under delegated management', customer('PE', covered, { gestionDeleguee: true }), ['company-teleconsultation', 'tamiro']],
  ['a member of the wellness programme', customer('PART', {}, member), ['affiliate-pulsaria', 'tamiro', 'found-it']],
])('offers the included services: %s', (_, view, ids) => {
  // `toEqual` on arrays also compares the order, so moving an entry in the catalogue fails here.
  expect(includedServices(view).map(({ id }) => id)).toEqual(ids);
});

it('offers help at home to seniors and annuitants, and remote monitoring to private customers with a contract', () => {
  const ids = (...given: Parameters<typeof seniorsServices>) => seniorsServices(...given).map(({ id }) => id);
  const help = ['teleassistance', 'household_services', 'home_help'];
  expect(ids(false, customer('PART'), [])).toEqual([]);
  expect(ids(false, customer('PART', covered), [])).toEqual(['verisure']);
  expect(ids(true, customer('PART'), [])).toEqual(help);
  // An active annuity is enough for the help services even without the senior flag. The contract
  // does not add `verisure` here, because the profile is not a private one.
  expect(ids(false, customer('PE', covered), [{ idRente: '1', active: true }])).toEqual(help);
});
