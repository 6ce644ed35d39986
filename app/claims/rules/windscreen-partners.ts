/** Finds a repairer who is free; the text "claims.auto.contact.tel.link" tells the same number. */
export const CLAIMS_WINDSCREEN_ASSISTANCE_PHONE = 'tel:0199002030';

/** Who repairs windscreens at the insurer's expense. The booking pages stand in the environment's record, under the name of `url`. */
export const CLAIMS_WINDSCREEN_PARTNERS = [
  { name: 'Clarobrise', icon: './assets/img/clarobrise-logo.svg', url: 'francePareBriseUrl' },
  { name: 'Vitrovane', icon: './assets/img/vitrovane-logo.svg', url: 'mondialPareBriseUrl' },
  { name: 'Parevio', icon: './assets/img/parevio-logo.svg', url: 'carglassUrl' },
] as const;
