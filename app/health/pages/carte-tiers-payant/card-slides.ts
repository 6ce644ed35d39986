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

/** Formats a date of a card, which comes as the timestamp of midnight in Paris. */
export const cardDate = (moment: number | null | undefined): string =>
  typeof moment === 'number' ? new Date(moment).toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' }) : '';

/** Returns the rates on a card, by kind of care. */
export const careRates = ({ colonnes }: ThirdPartyCardHolder): { acronym: string; key: string; rate: string }[] =>
  (colonnes ?? []).flatMap((column) =>
    column?.nom
      ? { acronym: column.nom, key: `health.thirdPartyCard.careRate.${column.nom.replace('*', '')}`, rate: column.taux ?? '' }
      : [],
  );
