/**
 * Shows a hospital with its texts and an icon, which appears only because `iconLeftActive` is set.
 */
export default [
  {
    title: 'Un hôpital',
    props: [
      {
        padding: true,
        icon: 'b13-hospital',
        iconLeftActive: true,
        title: 'Hôpital Saint-Antoine',
        subtitle: 'À 800 m',
        details1: '184 rue du Faubourg Saint-Antoine, 75012 Paris',
        details3: 'Urgences ouvertes jour et nuit',
      },
    ],
  },
];
