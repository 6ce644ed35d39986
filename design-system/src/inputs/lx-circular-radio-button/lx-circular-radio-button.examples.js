const help = { tooltipActive: true, tooltipText: 'Celle de vos courriers.', iconOne: 'g55-info-circle', iconTwo: 'g55-info-circle' };

export default [
  {
    title: 'Réponses',
    props: [
      { text: 'Oui', padding: true, initialValue: true },
      { text: 'Non', padding: true },
      { text: 'Non', padding: true, disabled: true },
      {
        text: 'Formule Confort',
        subtitle: 'Vol et incendie',
        subtitle2: 'Assistance 0 km',
        text2: '42,10 €',
        text3: 'par mois',
        textFontStronger: true,
        icon: 'g07-pdf-document',
        iconAction: 'Voir les garanties',
        padding: true,
        ...help,
      },
    ],
  },
  {
    title: 'Sans marge',
    ground: 'white',
    props: [{ text: 'Particulier', initialValue: true }, { text: 'Entreprise' }],
  },
];
