import { AddressSuggestion, isZipCode, withoutCommas } from 'app/core/formats/string-utils';

/** Reads "12 RUE DES LILAS, 69003 LYON", with or without commas. Without a postcode or a town, no letter would arrive. */
export function readTypedAddress(typed: string): AddressSuggestion | undefined {
  const text = withoutCommas(typed);
  const postalCode = text.split(/\s+/).findLast(isZipCode);
  if (!postalCode) return undefined;
  const at = text.lastIndexOf(postalCode);
  const city = text.slice(at + postalCode.length).trim();
  return city ? { street: text.slice(0, at).trim(), postalCode, city } : undefined;
}
