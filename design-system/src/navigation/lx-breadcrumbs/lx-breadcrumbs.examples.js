/**
 * Sample props for the breadcrumbs, from long paths down to a single page, for which the element
 * draws nothing.
 */
const breadcrumbs = ['Accueil', 'Mes contrats', 'Habitation', 'Attestations'];
const backLabel = 'Retour';
/**
 * Without `isBreadcrumbDevice`, the element would draw only where `platform.browser()` holds.
 */
const shown = { backLabel, isBreadcrumbDevice: true };

export default [
  {
    title: 'Quatre, deux pages',
    props: [
      { ...shown, breadcrumbs },
      { ...shown, breadcrumbs: breadcrumbs.slice(0, 2) },
    ],
  },
  {
    title: 'Noms longs',
    props: [
      {
        ...shown,
        breadcrumbs: [
          ...breadcrumbs.slice(0, 3),
          'Déclaration de bris de glace du 14 décembre',
          'Rendez-vous avec l’expert du cabinet des Tilleuls',
        ],
      },
    ],
  },
  { title: 'Une seule page : rien', props: [{ ...shown, breadcrumbs: breadcrumbs.slice(0, 1) }] },
];
