import type { ThirdPartyCard, ThirdPartyCardHolder } from '../../api/health-records';

/** A slide shows one person on one card. */
export interface CardSlide {
  card: ThirdPartyCard;
  /** Index of the card in the customer's list. */
  place: number;
  holder: ThirdPartyCardHolder;
}

export const cardSlides = (cards: readonly ThirdPartyCard[]): CardSlide[] =>
  cards.flatMap((card, place) => (card.details ?? []).map((holder) => ({ card, place, holder })));

const SHIFT_MS = 2 * 3_600_000;

/**
 * Formats a date of a card. Its timestamp is midnight in Paris, which is 22:00 or 23:00 UTC on the day before: two hours later, the date in
 * UTC is the right one.
 */
export function cardDate(moment: number | null | undefined): string {
  if (typeof moment !== 'number') return '';
  const [year, month, day] = new Date(moment + SHIFT_MS).toISOString().slice(0, 10).split('-');
  return `${day}/${month}/${year}`;
}

/** Returns the rates on a card, by kind of care. */
export const careRates = ({ colonnes }: ThirdPartyCardHolder): { acronym: string; key: string; rate: string }[] =>
  (colonnes ?? []).flatMap((column) =>
    column?.nom
      ? { acronym: column.nom, key: `health.thirdPartyCard.careRate.${column.nom.replace('*', '')}`, rate: column.taux ?? '' }
      : [],
  );
