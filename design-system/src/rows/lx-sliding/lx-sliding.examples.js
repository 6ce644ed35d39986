/**
 * Supplies one swipeable row as markup, whose `slot` names put the text in front and the button
 * behind.
 */
export default [
  {
    title: 'À balayer vers la gauche',
    ground: 'sheet',
    props: [
      {
        html: '<p slot="slider" style="margin: 0; padding: 1.6rem">Votre devis du 12 décembre</p><button slot="buttons" style="padding: 0 1.6rem; border: 0; background: #c5281c; color: #fff">Supprimer</button>',
      },
    ],
  },
];
