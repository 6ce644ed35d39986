/*
 * Checks that a typed address is split at its last postcode, even if the same number occurs
 * earlier in the street, and that nothing is returned without a postcode or a town.
 */
import { readTypedAddress } from './typed-address';

it.each([
  ['12 RUE DES LILAS 69003 LYON', ['12 RUE DES LILAS', '69003', 'LYON']],
  ['12, RUE DES LILAS,69003 LYON', ['12 RUE DES LILAS', '69003', 'LYON']],
  ['LE BOURG 07140-1234 LES VANS', ['LE BOURG', '07140-1234', 'LES VANS']],
  ['33120 CHEMIN DU 33120 33120 ARCACHON ', ['33120 CHEMIN DU 33120', '33120', 'ARCACHON']],
  ['12 RUE DES LILAS LYON', undefined],
  ['12 RUE DES LILAS 69003', undefined],
])('reads the typed address "%s" as %j', (text, parts) => {
  const [street, postalCode, city] = parts ?? [];
  // For a row without parts, the expected value is undefined itself, not an object with undefined
  // fields.
  expect(readTypedAddress(text)).toEqual(parts && { street, postalCode, city });
});
