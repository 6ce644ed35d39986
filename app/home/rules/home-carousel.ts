/*
 * Builds the service cards of the home page in a fixed order, which is the order of the checks
 * below. Each check is independent, so a customer can get several cards, or an empty list.
 * Eligibility and activation status are worked out elsewhere from the customer's data; here they
 * only decide which cards to add and which badge they carry.
 */
import * as eligibility from 'app/contracts/rules/service-eligibility';
import type { Translator } from 'app/core/i18n/translator';
import type { VisionClient } from 'app/customer/api/customer-records';
import { PulsariaStatus } from 'app/services/rules/pulsaria-status';

/**
 * The numbers identify cards and don't give their order: card 5 is added before card 1. The number
 * 7 isn't used.
 */
export const HomeCarouselCardId = {
  TELECONSULTATION_INDIVIDUAL: 1,
  TELECONSULTATION_COMPANY: 2,
  WHITE_CARD_INDIVIDUAL: 3,
  WHITE_CARD_COMPANY: 4,
  PULSARIA_AFFILIATE: 5,
  PULSARIA_COMPANY: 6,
  TELEASSISTANCE: 8,
  DAILY_SERVICES: 9,
} as const;

/** A card in the header of the home page. */
export interface HomeCarouselCard {
  id: number;
  title: string;
  subtitle: string;
  image: string;
  linkInput?: { textLink: string; iconLink: string };
  /**
   * A card without a badge leaves this out; there is no badge with a false status.
   */
  badgeInput?: { status: true; badgeTitle: string; colorBadge: string };
  isthreeLineConfiguration: boolean;
}

const ROOT = 'home.carousel.services';

/** Returns the cards for the services that the customer's contracts include and, with `hasHelpAtHome`, for help at home. */
export function homeCarousel(view: VisionClient, hasHelpAtHome: boolean, text: Translator): HomeCarouselCard[] {
  // `name` is the middle of the translation keys: "whiteCard.company" reads
  // "home.carousel.services.whiteCard.company.title", and likewise ".text" and ".link".
  const card = (id: number, name: string, image: string, isthreeLineConfiguration = false): HomeCarouselCard => ({
    id,
    title: text(`${ROOT}.${name}.title`),
    subtitle: text(`${ROOT}.${name}.text`),
    image,
    linkInput: { textLink: text(`${ROOT}.${name}.link`), iconLink: 'ios-arrow-dropright-circle' },
    isthreeLineConfiguration,
  });
  // Returns a fragment to spread over a card. `as const` keeps the type of `status` at `true`,
  // which the card's type demands, instead of widening it to boolean.
  const badge = (status: string, colorBadge: string) => ({
    badgeInput: { status: true as const, badgeTitle: text(`${ROOT}.pulsaria.status.${status}`), colorBadge },
  });
  const { Active, ActivationInProgress } = PulsariaStatus;
  const Id = HomeCarouselCardId;
  const cards: HomeCarouselCard[] = [];

  if (eligibility.isPulsariaAffiliateEligible(view)) {
    const status = eligibility.getPulsariaAffiliateActivationStatus(view);
    const programme = card(Id.PULSARIA_AFFILIATE, 'pulsaria.affiliate', 'z04-health');
    // Having no status counts as inactive here, and the card keeps its link. A status other than
    // the two handled here adds no card.
    if (!status) cards.push({ ...programme, ...badge('inactive', 'grey') });
    // This card has no link, as the customer has nothing left to do.
    if (status === ActivationInProgress) cards.push({ ...programme, linkInput: undefined, ...badge('activationInProgress', 'orange') });
  }
  if (eligibility.isPulsariaCompanyEligible(view)) {
    const status = eligibility.getPulsariaCompanyActivationStatus(view);
    const programme = card(Id.PULSARIA_COMPANY, 'pulsaria.company', 'z04-health', true);
    // Unlike for affiliates, an active programme has a card and a missing status gives none. The
    // card also keeps its link while activation is in progress.
    if (status === Active) cards.push({ ...programme, ...badge('actif', 'green') });
    if (status === ActivationInProgress) cards.push({ ...programme, ...badge('activationInProgress', 'orange') });
  }
  if (eligibility.isTeleconsultationIndividualEligible(view)) {
    cards.push(card(Id.TELECONSULTATION_INDIVIDUAL, 'teleconsultation.individual', 'teleconsultation_carousel', true));
  }
  if (eligibility.isTeleconsultationCompanyEligible(view)) {
    cards.push(card(Id.TELECONSULTATION_COMPANY, 'teleconsultation.company', 'teleconsultation_carousel', true));
  }
  if (eligibility.isWhiteCardIndividualEligible(view)) {
    cards.push(card(Id.WHITE_CARD_INDIVIDUAL, 'whiteCard.individual', 'white_card_carousel'));
  }
  if (eligibility.isWhiteCardCompanyEligible(view)) cards.push(card(Id.WHITE_CARD_COMPANY, 'whiteCard.company', 'white_card_carousel'));
  // These two cards come as a pair and depend on the flag alone, not on the customer's data.
  if (hasHelpAtHome) {
    cards.push(card(Id.TELEASSISTANCE, 'teleassistance', 'y32-coronavirus-emergency', true));
    cards.push(card(Id.DAILY_SERVICES, 'dailyservice', 'y05-old-man'));
  }
  return cards;
}
