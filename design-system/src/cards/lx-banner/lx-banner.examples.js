/**
 * Supplies sample banners in the two layouts, which the card chooses by whether `leftImage` is
 * set.
 */
const banner = {
  componentText: 'Restez informé',
  description: 'Recevez chaque mois nos conseils de prévention.',
  buttonText: 'S’abonner',
};
const picture = {
  ...banner,
  leftImage: './assets/img/icons/f40-light-bulb.svg',
  rightDescription: 'Sans engagement',
  transparentButtonText: 'Découvrir',
};

/**
 * `inputText` adds the field; the description repeated six times tests wrapping beside the
 * picture.
 */
export default [
  {
    title: 'Avec et sans champ',
    ground: 'wide',
    props: [banner, { ...banner, inputText: 'Adresse e-mail', inputPlaceholder: 'nom@exemple.fr' }],
  },
  { title: 'Avec une image', ground: 'wide', props: [picture, { ...picture, description: `${banner.description} `.repeat(6) }] },
];
