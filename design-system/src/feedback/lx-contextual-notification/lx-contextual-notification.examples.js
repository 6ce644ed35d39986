/**
 * Shows the claim notification with good news, bad news and overlong texts, all built from one
 * shared claim.
 */
const claim = {
  icon: 'a09-car-insurance',
  componentTitle: 'Dommages au véhicule',
  claimId: 'Sinistre 2026 0041 7293',
  asset: 'RENAULT Clio, AB-123-CD',
  description: 'Accident du 14/12/2026',
  padding: true,
};

/**
 * The last entry repeats each text eight times to force wrapping, but keeps `icon` and `padding`,
 * which are not display text.
 */
export default [
  {
    title: 'Bonne et mauvaise nouvelle',
    ground: 'sheet',
    props: [
      { ...claim, textPositive: 'Votre indemnisation a été versée.' },
      { ...claim, textNegative: 'Une pièce manque à votre dossier.' },
    ],
  },
  {
    title: 'Textes longs',
    ground: 'sheet',
    props: [
      Object.fromEntries(
        Object.entries({ ...claim, textNegative: claim.description }).map(([name, value]) => [
          name,
          name === 'icon' || name === 'padding' ? value : `${value} `.repeat(8),
        ]),
      ),
    ],
  },
];
