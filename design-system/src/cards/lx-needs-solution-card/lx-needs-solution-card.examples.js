/**
 * Property sets for lx-needs-solution-card, spread from one solution: other texts on hover, no
 * hover effect, and long texts without picture or link. The hover texts are read once at loading
 * and fall back to the resting ones.
 */
const solution = {
  image: 'assets/img/landscape.svg',
  headerIcon: 'assets/img/icons/g25-exclamation-mark-rounded-pos-w.svg',
  headerText: 'Recommandé pour vous',
  componentText: 'Télésurveillance',
  description: 'Votre domicile protégé, même en votre absence.',
  linkText: 'En savoir plus',
  linkIcon: 'ios-arrow-dropright',
};
/**
 * Keep this to Latin-1 characters, since `btoa` throws on others. The component adds the
 * `data:image/svg+xml;base64,` prefix itself, as 'svg' is its default format.
 */
const icon =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="9" fill="none" stroke="#fff" stroke-width="2"/></svg>';

/**
 * `headerIcon` must come after the spread to replace the URL from `solution`. An empty `image`
 * sets no background, while the link needs `hideLinkWithIcon` because its text and icon are still
 * inherited.
 */
export default [
  {
    title: 'Autres textes sous le pointeur',
    props: [
      {
        ...solution,
        titleHover: 'Deux mois offerts',
        descriptionHover: 'Installation comprise, sans engagement.',
        isHeaderIconBase64: true,
        headerIcon: btoa(icon),
      },
    ],
  },
  { title: 'Sans effet du pointeur', props: [{ ...solution, noHoverEvent: true }] },
  {
    title: 'Textes longs, sans image ni lien',
    props: [
      {
        ...solution,
        image: '',
        hideLinkWithIcon: true,
        isThreeTitleLine: true,
        componentText: 'Télésurveillance de votre résidence principale et de toutes vos résidences secondaires en France et à l’étranger',
        description: `${solution.description} `.repeat(6),
      },
    ],
  },
];
