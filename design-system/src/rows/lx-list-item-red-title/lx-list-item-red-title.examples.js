/**
 * Sample rows sharing a left picture, `icon`, and a right icon, `icon1`, which comes from the icon
 * font as `isIonicIcon` stays true. The first has a category but no title; the last fills every
 * further line, which adds the `long` class.
 */
const form = { padding: true, iconLeftActive: true, icon: 'g28-tick-rounded-pos', rightIconActive: true, icon1: 'ios-arrow-forward' };

export default [
  {
    title: 'Catégorie, détails, message',
    ground: 'sheet',
    props: [
      { ...form, category: 'Activez dès à présent votre scan en complétant le formulaire en ligne' },
      { ...form, category: 'Sinistre', title: 'Dégât des eaux', badgeActive: true, badgetitle: 'En cours', colorbadge: 'orange' },
      {
        ...form,
        category: 'Sinistre',
        title: 'Bris de glace',
        thirdText: 'Mégane E-Tech',
        fourthText: 'Déclaré le 12/11/2026',
        notificationText: 'Il manque une pièce à votre dossier.',
        boxColorNotification: 'var(--color-accent-warning-surface)',
        badgeActive: true,
        badgetitle: 'Reçu',
        colorbadge: 'white',
      },
    ],
  },
];
