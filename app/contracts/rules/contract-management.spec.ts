/*
 * Checks that the product family alone decides whether a contract gets no claim link, the one for
 * following claims, or that one followed by the declaration link.
 */
import { claimLinks } from './contract-management';

const [follow, declare] = ['contract.sinister.follow', 'contract.sinister.declaration'];

it.each([
  ['protection-juridique', [follow]],
  ['accidents-vie', [follow]],
  ['prevoyance', [follow]],
  ['auto-moto', [follow, declare]],
  ['epargne', []],
])('a contract of the family "%s" has the claim links %j', (familleProduit, expected) => {
  const contract = { numero: '1', actif: true, systemeOrigine: '10', categorieFamille: { familleProduit } };
  expect(claimLinks(contract).map(({ label }) => label)).toEqual(expected);
});
