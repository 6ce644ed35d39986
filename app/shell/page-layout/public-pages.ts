/**
 * Builds the table of outside addresses that the footer and the legal notices share. Pages on the
 * insurer's own site start with `SITE`, so a change of host is made once, here; the other entries
 * are written out in full.
 */
const SITE = 'https://www.orvantis.example';
/**
 * Has no separator in front: `guide` adds `?`, while `googlePlay` adds `&` because its URL already
 * has a query.
 */
const CAMPAIGN = 'utm_source=ecl_orvantis&utm_medium=referral&utm_campaign=fr_2020_12_diy_footer';

/** URLs and addresses outside the customer area, which the operator must set. */
export const PUBLIC_PAGES = {
  guide: `${SITE}/espace-client/guide?${CAMPAIGN}`,
  onlineRequests: `${SITE}/espace-client/demandes-en-ligne`,
  cancellation: `${SITE}/resilier-un-contrat`,
  personalData: `${SITE}/donnees-personnelles`,
  cookies: `${SITE}/cookies`,
  canvassingOptOut: 'https://www.opposition-demarchage.example',
  twitter: 'https://x.social.example/orvantis',
  youtube: 'https://videos.social.example/orvantis',
  facebook: 'https://facebook.social.example/orvantis',
  appStore: 'https://apps.apple.com/fr/app/id0000000002',
  googlePlay: `https://play.google.com/store/apps/details?id=example.orvantis.customer&${CAMPAIGN}`,
  dataProtectionMail: 'protection-donnees@orvantis.example',
  dataProtectionAddress: "Orvantis, Délégué à la protection des données, 12 rue de l'Arche, 00000 Villeneuve-l'Exemple",
} as const;
