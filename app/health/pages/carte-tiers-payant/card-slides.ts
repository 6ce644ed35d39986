import type { ThirdPartyCard, ThirdPartyCardHolder } from '../../api/health-records';

/** One slide for each person on each card. */
export interface CardSlide {
  card: ThirdPartyCard;
  /** The card's place in the customer's list. */
  place: number;
  holder: ThirdPartyCardHolder;
}

export const cardSlides = (cards: readonly ThirdPartyCard[]): CardSlide[] =>
  cards.flatMap((card, place) => (card.details ?? []).map((holder) => ({ card, place, holder })));

const SHIFT_MS = 2 * 3_600_000;

/** A card's days are moments about midnight in Paris, an hour late or early: two hours later, it is that day everywhere. */
export function cardDate(moment: number | null | undefined): string {
  if (typeof moment !== 'number') return '';
  const [year, month, day] = new Date(moment + SHIFT_MS).toISOString().slice(0, 10).split('-');
  return `${day}/${month}/${year}`;
}

/** What is paid, by kinds of care. */
export const careRates = ({ colonnes }: ThirdPartyCardHolder): { acronym: string; key: string; rate: string }[] =>
  (colonnes ?? []).flatMap((column) =>
    column?.nom
      ? { acronym: column.nom, key: `health.thirdPartyCard.careRate.${column.nom.replace('*', '')}`, rate: column.taux ?? '' }
      : [],
  );
