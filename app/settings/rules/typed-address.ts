import { AddressSuggestion, isZipCode, withoutCommas } from 'app/core/formats/string-utils';

/**
 * Reads an address like "12 RUE DES LILAS, 69003 LYON", with or without commas. The postcode and the town are required, as mail can't be
 * delivered without them.
 */
export function readTypedAddress(typed: string): AddressSuggestion | undefined {
  const text = withoutCommas(typed);
  const postalCode = text.split(/\s+/).findLast(isZipCode);
  if (!postalCode) return undefined;
  const at = text.lastIndexOf(postalCode);
  const city = text.slice(at + postalCode.length).trim();
  return city ? { street: text.slice(0, at).trim(), postalCode, city } : undefined;
}
