/** Phone number of the service that finds a repairer. The text "claims.auto.contact.tel.link" shows the same number. */
export const CLAIMS_WINDSCREEN_ASSISTANCE_PHONE = 'tel:0199002030';

/**
 * Partners who repair windscreens. If the contract covers the repair, the insurer pays them directly. `url` is the name of the environment
 * setting with the URL of the booking page.
 */
export const CLAIMS_WINDSCREEN_PARTNERS = [
  { name: 'Clarobrise', icon: './assets/img/clarobrise-logo.svg', url: 'francePareBriseUrl' },
  { name: 'Vitrovane', icon: './assets/img/vitrovane-logo.svg', url: 'mondialPareBriseUrl' },
  { name: 'Parevio', icon: './assets/img/parevio-logo.svg', url: 'carglassUrl' },
] as const;
