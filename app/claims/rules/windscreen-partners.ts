/** Finds a repairer who is free; the text "claims.auto.contact.tel.link" tells the same number. */
export const CLAIMS_WINDSCREEN_ASSISTANCE_PHONE = 'tel:0199002030';

/** Who repairs windscreens at the insurer's expense. The booking pages stand in the environment's record, under the name of `url`. */
export const CLAIMS_WINDSCREEN_PARTNERS = [
  { name: 'France Pare-Brise', icon: './assets/img/france-parebrise-logo.svg', url: 'francePareBriseUrl', alt: 'france' },
  { name: 'Mondial Pare-Brise', icon: './assets/img/mondial-parebrise-logo.svg', url: 'mondialPareBriseUrl', alt: 'mondial' },
  { name: 'Carglass', icon: './assets/img/carglass-logo.svg', url: 'carglassUrl', alt: 'carglass' },
] as const;
