/**
 * Provides sample properties for `lx-list-item-5`, with section headings first and labelled values
 * second; `help` gives both value rows the same tooltip.
 */
const help = { isTooltip: true, tooltipText: 'La valeur à ce jour.', iconOne: 'g55-info-circle', iconTwo: 'g55-info-circle' };

/**
 * `isExpanded: false` makes the icon's button announce a closed section, whereas leaving it out,
 * as the other rows do, omits `aria-expanded`.
 */
export default [
  {
    title: 'Titres de partie',
    props: [
      { padding: true, titleGray: true, title: 'Mon contrat', subtitle: 'En date du 22/12/2026', isTitleReversed: true },
      { padding: true, titleGray: true, title: 'Merci de vérifier et de compléter' },
    ],
  },
  {
    title: 'Valeur sous son libellé',
    ground: 'sheet',
    props: [
      {
        ...help,
        padding: true,
        subtitle: 'Clause bénéficiaire',
        title: 'Clause standard',
        iconRight: true,
        isIcon1Ionicon: true,
        icon1: 'ios-arrow-down',
        isExpanded: false,
      },
      {
        ...help,
        padding: true,
        subtitle: 'Clause bénéficiaire',
        title: 'Votre conjoint, à défaut vos enfants par parts égales, à défaut vos héritiers.',
      },
    ],
  },
];
