const NAMES = [
  'ALPES MUTUELLE',
  'ARMOR ASSURANCES',
  'ASSURANCES DU LEVANT',
  'ATLANTIQUE PREVOYANCE',
  'BOREALE ASSURANCES',
  'CAUSSES MUTUELLE',
  'COMPAGNIE DES DEUX RIVES',
  'ESTUAIRE ASSURANCES',
  'GARRIGUE MUTUELLE',
  'HORIZON NORD ASSURANCES',
  'JURA ASSISTANCE ET ASSURANCES',
  'LITTORAL ASSURANCES',
  'MUTUELLE DES ARTISANS DU SUD',
  'MUTUELLE DU VAL DE SEVRE',
  'OLERON ASSURANCES',
  'PUYS ET VOLCANS MUTUELLE',
  'VOSGES ASSURANCES',
];

/** Placeholder of the questions about an insurer, as the list has invented names only. */
export const EXAMPLE = 'Par exemple : Alpes Mutuelle';

/** The possible insurers of the other party. Those without `Acamburl` can't be chosen; the URL of the first one is unknown. */
export const insurers = NAMES.map((Acamnoml, index) => ({
  Acamciec: String(401 + 7 * index),
  Gtaciec: String(88 + index).padStart(4, '0'),
  Acamnoml,
  ...(index % 6 !== 5 && { Acamburl: index ? `https://assureur-${index + 1}.example` : null }),
}));
