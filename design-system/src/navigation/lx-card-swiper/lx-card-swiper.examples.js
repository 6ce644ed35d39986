/**
 * Builds sample cards for the card carousel, which the examples show as a set of three, alone, and
 * as carousel cards.
 */
const card = (id, title, subtitle, textLink) => ({
  id,
  title,
  subtitle,
  image: 'teleconsultation_carousel',
  linkInput: { textLink, iconLink: 'ios-arrow-dropright' },
  isthreeLineConfiguration: true,
});
const slidesInput = [
  card(1, 'Téléconsultation', 'Consultez un généraliste ou un spécialiste 24h/24 et 7j/7, où que vous soyez.', 'Consulter un médecin'),
  card(2, 'Réseau de soins', 'Des opticiens et des dentistes partenaires près de chez vous.', 'En savoir plus'),
  card(3, 'Programme bien-être', 'Bougez, dormez mieux et gagnez des récompenses.', 'Découvrir'),
];

/**
 * With a single card, the bullets are hidden. The second example spreads each card into a new
 * object, so `isCarouselCard` doesn't reach the first one.
 */
export default [
  { title: 'Trois cartes, une seule', ground: 'red wide', props: [{ slidesInput }, { slidesInput: slidesInput.slice(0, 1) }] },
  {
    title: 'À mettre de côté',
    ground: 'red wide',
    props: [{ slidesInput: slidesInput.map((each) => ({ ...each, isCarouselCard: true })) }],
  },
];
