/**
 * Shows a row with only a title and notice, then one with a long title, an edit icon and a
 * tooltip. `iconOne` equals `iconTwo`, so the tooltip's icon looks the same open or closed.
 */
export default [
  {
    title: 'Titre et rappel',
    ground: 'sheet',
    props: [
      { padding: true, title: 'Adresse électronique', isActive: true, alerttext: 'À vérifier' },
      {
        padding: true,
        title: 'Coordonnées du bénéficiaire désigné au contrat',
        isActive: true,
        alerttext: 'À compléter',
        iconActive: true,
        icon: 'f09-edit',
        tooltipActive: true,
        tooltipText: 'Ces informations nous permettent de vous joindre.',
        iconOne: 'g55-info-circle',
        iconTwo: 'g55-info-circle',
      },
    ],
  },
];
