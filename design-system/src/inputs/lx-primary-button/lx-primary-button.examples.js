/**
 * Supplies titled groups of property sets that show `lx-primary-button` in its looks and sizes.
 * `sizes` spreads one look, such as `{ redButton: true }`, into four sets: big, medium, small and
 * disabled big. The groups differ in that look, and in the red ground given to the white looks.
 */
const sizes = (look) => [
  { ...look, big: true, padding: false, text: 'Étape suivante' },
  { ...look, medium: true, text: 'Valider' },
  { ...look, small: true, text: 'Valider' },
  { ...look, big: true, padding: false, disabled: true, text: 'Étape suivante' },
];

/**
 * The last group doesn't use `sizes`: its second button has neither a size nor `padding`, so it is
 * rendered without its red.
 */
export default [
  { title: 'Action principale', props: sizes({ redButton: true }) },
  { title: 'Action secondaire', props: sizes({ outlineButton: true }) },
  { title: 'Action principale sur un fond rouge', ground: 'red', props: sizes({ whiteButton: true }) },
  { title: 'Action secondaire sur un fond rouge', ground: 'red', props: sizes({ backgroundButton: true }) },
  {
    title: 'Texte coupé, sans couleur',
    props: [
      {
        redButton: true,
        big: true,
        text: 'Enregistrer mes nouvelles coordonnées bancaires et revenir à mon contrat d’assurance habitation',
      },
      { redButton: true, text: 'Sans taille' },
    ],
  },
];
