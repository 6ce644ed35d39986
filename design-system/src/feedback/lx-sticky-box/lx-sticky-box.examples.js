/**
 * Example props for a success and an error. Neither sets `timerOn`, so no countdown starts and
 * both messages stay visible.
 */
const shown = { icon: 'close-circle-sharp', closeIcon: true, style: { '--lx-sticky-box-position': 'static' } };

export default [
  {
    title: 'Réussite et erreur',
    props: [
      { ...shown, green: true, text: 'Vos coordonnées bancaires ont bien été enregistrées.' },
      { ...shown, text: 'Un problème technique est survenu, veuillez réessayer ultérieurement.' },
    ],
  },
];
