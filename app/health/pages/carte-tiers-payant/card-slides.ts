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

/**
 * Formats a date of a card, which comes as the timestamp of midnight in Paris: 22:00 or 23:00 UTC on the day before. Two hours later, the
 * date in UTC is right in both cases. The time zone of Paris isn't used, as the back end may count with summer time in years that had none.
 */
export const cardDate = (moment: number | null | undefined): string =>
  typeof moment === 'number' ? new Date(moment + 2 * 3_600_000).toLocaleDateString('fr-FR', { timeZone: 'UTC' }) : '';

/** Returns the rates on a card, by kind of care. */
export const careRates = ({ colonnes }: ThirdPartyCardHolder): { acronym: string; key: string; rate: string }[] =>
  (colonnes ?? []).flatMap((column) =>
    column?.nom
      ? { acronym: column.nom, key: `health.thirdPartyCard.careRate.${column.nom.replace('*', '')}`, rate: column.taux ?? '' }
      : [],
  );
