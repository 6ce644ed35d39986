const card = { padding: true, icon: 'f09-edit', cardTitle: 'Coordonnées', cardSubtitle: 'Téléphone', cardText: '01 99 00 30 30' };

export default [
  {
    title: 'Une ou deux valeurs',
    props: [
      card,
      { ...card, cardSubtitle2: 'Adresse e-mail', cardText2: 'marie-christine.delacroix-beaumont@messagerie.example' },
      { ...card, cardTitle: 'Coordonnées de la personne à prévenir en cas d’urgence', cardText2: '06 99 00 30 30' },
    ],
  },
];
