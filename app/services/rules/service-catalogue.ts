/*
 * Decides which service cards a customer gets and builds them. Included services come from an
 * ordered table that pairs an eligibility test with a card factory, and partner offers come from
 * fixed cards joined under two conditions. The functions keep no state and work from their
 * arguments, which lets the store use them directly as selector projections.
 */
import * as eligibility from 'app/contracts/rules/service-eligibility';
import type { Annuity, VisionClient } from 'app/customer/api/customer-records';
import { PulsariaStatus, ServiceCardStatus, getPulsariaStatus } from './pulsaria-status';

/** A service that a customer can open. Texts are translation keys. */
export interface ServiceCard {
  /**
   * Also the key by which `ServicesState` finds the page or website to open. An ID that is unknown
   * there is logged but opens nothing. It must be unique within a list, since the page tracks
   * cards by it.
   */
  id: string;
  title: string;
  text: string;
  icon: string;
  /** Shown as a badge on the card. */
  status?: ServiceCardStatus;
  /** Translation key of the service's name in the analytics. */
  trackLabel: string;
}

/**
 * Derives three translation keys from one root: `services.tamiro` gives `services.tamiro.title`,
 * `.text` and `.trackLabel`. Without a status the card has no badge.
 */
const card = (id: string, root: string, icon: string, status?: ServiceCardStatus): ServiceCard => ({
  id,
  title: `${root}.title`,
  text: `${root}.text`,
  icon,
  status,
  trackLabel: `${root}.trackLabel`,
});

function companyProgramme(view: VisionClient): ServiceCard {
  const status = eligibility.getPulsariaCompanyActivationStatus(view);
  // True for 1, 2 and 3, so a company whose membership is being started or ended gets the
  // "activate" text as well. The badge tells these cases apart: 2 gives an orange badge, 0 a grey
  // one with the "inactive" text.
  const isKnown = Object.values(PulsariaStatus).some((known) => known === status);
  const text = `services.pulsaria.company.text.${isKnown ? 'activate' : 'inactive'}`;
  // `text` has to come after the spread, or the default `services.pulsaria.company.text` from
  // `card` would win.
  return { ...card('company-pulsaria', 'services.pulsaria.company', 'z04-health', getPulsariaStatus(status)), text };
}

/**
 * The order of the entries is the order of the cards on the page. A factory runs only after its
 * test has passed.
 */
const INCLUDED: [isOffered: (view: VisionClient) => boolean, cardOf: (view: VisionClient) => ServiceCard][] = [
  [
    eligibility.isPulsariaAffiliateEligible,
    (view) => {
      // An unknown or missing status yields the grey "inactive" badge, so this card always has
      // one.
      const status = getPulsariaStatus(eligibility.getPulsariaAffiliateActivationStatus(view));
      return card('affiliate-pulsaria', 'services.pulsaria.affilite', 'z04-health', status);
    },
  ],
  [eligibility.isPulsariaCompanyEligible, companyProgramme],
  [
    eligibility.isTeleconsultationIndividualEligible,
    () => card('individual-teleconsultation', 'services.teleconsultation.individual', 'teleconsultation_carousel'),
  ],
  [
    eligibility.isTeleconsultationCompanyEligible,
    () => card('company-teleconsultation', 'services.teleconsultation.company', 'teleconsultation_carousel'),
  ],
  [eligibility.isWhiteCardIndividualEligible, () => card('individual-white-card', 'services.whiteCard.individual', 'white_card_carousel')],
  [eligibility.isWhiteCardCompanyEligible, () => card('company-white-card', 'services.whiteCard.company', 'white_card_carousel')],
  [eligibility.isTogetherRiskwellEligible, () => card('riskwell', 'services.riskwell', 'card_riskwell')],
  [eligibility.isCyberPreventionEligible, () => card('cyberPrevention', 'services.cyberPrevention', 'card_cyberPrevention')],
  [() => true, () => card('tamiro', 'services.tamiro', 'card_tamiro')],
  [eligibility.isCyberProtectionEligible, () => card('cyberProtection', 'services.cyberProtection', 'card_cyberProtection')],
  [eligibility.isFoundItServiceEligible, () => card('found-it', 'services.found_it', 'jovira_icon')],
];

/** Returns the services that are included for the customer. */
export const includedServices = (view: VisionClient): ServiceCard[] =>
  INCLUDED.filter(([isOffered]) => isOffered(view)).map(([, cardOf]) => cardOf(view));

const REDUCED_PRICE: ServiceCardStatus = { label: 'service.reduced_price', color: 'white' };
/**
 * Built once and returned as the same objects on each call, so callers must not change them.
 */
const SENIORS = [
  card('teleassistance', 'services.teleassistance', 'y32-coronavirus-emergency', REDUCED_PRICE),
  card('household_services', 'services.household_services', 'menage', REDUCED_PRICE),
  card('home_help', 'services.home_help', 'y30-income-expanses', REDUCED_PRICE),
];
const REMOTE_MONITORING = card('verisure', 'services.verisure', 'card_verisure', REDUCED_PRICE);

/** Returns the services that partners offer to this customer at a reduced price. */
export const seniorsServices = (isSenior: boolean, view: VisionClient, activeAnnuities: Annuity[]): ServiceCard[] => [
  ...(isSenior || activeAnnuities.length ? SENIORS : []),
  ...(eligibility.isVerisureRemoteMonitoringEligible(view) ? [REMOTE_MONITORING] : []),
];
