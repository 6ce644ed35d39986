import { STREETS, TOWNS } from './streets.ts';

type Address = readonly [street: string, postcode: string, town: string];

/** Returns whether the address has all these words or their beginnings, in the same order. */
function isLike(address: Address, words: string[]): boolean {
  const text = ` ${address.join(' ')}`;
  let at = 0;
  return words.every((word) => (at = text.indexOf(` ${word}`, at) + 1));
}

/** Returns the typed address as a proposal. Without a postcode, the street is proposed in the named town or in the largest ones. */
function asTyped(typed: string): Address[] {
  const [, street, postcode, town] = /^(.*?) ?\b(\d{5}) (.+)$/.exec(typed) ?? [];
  if (town) return [[street || 'PLACE DE LA MAIRIE', postcode, town]];
  if (!/ \D+$/.test(typed)) return [];
  const named = TOWNS.find(([, name]) => typed.endsWith(` ${name}`) && !typed.endsWith(` DE ${name}`));
  return named ? [[typed.slice(0, -named[1].length - 1), ...named]] : TOWNS.slice(0, 4).map((each) => [typed, ...each]);
}

/**
 * Returns the known addresses that are like the typed one, with its house number. Also proposes the typed address itself if it has a
 * postcode or if none is like it, so that every real address can be used. Nothing is found for a text with "introuvable".
 */
export function proposals(text: string): Address[] {
  const typed = text.trim().replace(/\s+/g, ' ');
  if (typed.includes('INTROUVABLE')) return [];
  const [, number = '', words] = /^(\d+(?: BIS| TER)? )?(.*)$/.exec(typed)!;
  const known = STREETS.filter((street) => isLike(street, words.split(' '))).map(
    ([street, ...place]) => [number + street, ...place] as const,
  );
  const isMissing = ([street, postcode]: Address) => !known.some((address) => address[0] === street && address[1] === postcode);
  return known.length && !/\d{5} ./.test(typed) ? known : [...known, ...asTyped(typed).filter(isMissing)];
}
