/**
 * Property sets for lx-multiple-text-with-illustration, with and without the left picture. The
 * component uses both images as URLs, hence full paths instead of icon names.
 */
const icons = './assets/img/icons';
const trip = {
  topText: 'Trajet du 12 mars',
  subtitle: 'Lyon – Grenoble',
  description: 'Conduite souple, sans excès de vitesse.',
  dataText: 'Distance :',
  data: '112 km',
  pointLabel: '+ 20',
  rightImage: `${icons}/highlighted.svg`,
};

/**
 * Only 'red' and 'green' have a colour in the component; other values leave the number uncoloured.
 */
export default [
  {
    title: 'Avec et sans image',
    props: [
      { ...trip, leftImage: `${icons}/f40-light-bulb.svg`, pointLabelColor: 'green' },
      { ...trip, pointLabel: '- 5', pointLabelColor: 'red' },
      { ...trip, description: `${trip.description} `.repeat(6) },
    ],
  },
];
