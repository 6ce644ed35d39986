/**
 * Sample data for the offer container, from a head alone to a card with collapsible content. This
 * base sets no type, and the card draws neither head nor content without one, so samples must add
 * 'basic' or 'complex'.
 */
const offer = {
  padding: true,
  shadowPresence: true,
  componentText: 'Pack Famille',
  rightText: '48,90 €',
  description: 'par mois',
  icon: 'ios-information-circle-outline',
};
/**
 * The closed and opened pairs are alternatives: the bar picks one text and one icon by isOpen. The
 * html key is not a property of the card, which takes its content through a slot.
 */
const complex = {
  ...offer,
  type: 'complex',
  closedText: 'Voir le détail',
  openedText: 'Masquer le détail',
  iconClosed: 'ios-arrow-down',
  iconOpened: 'ios-arrow-up',
  html: '<lx-list-item-2 padding title="Responsabilité civile"></lx-list-item-2><lx-list-item-2 padding title="Protection juridique"></lx-list-item-2>',
};

/**
 * Leaving out isOpen gives the closed state. The last sample overrides colours through CSS custom
 * properties in style.
 */
export default [
  { title: 'En-tête seul', props: [{ ...offer, type: 'basic' }] },
  { title: 'Détail fermé, ouvert', props: [complex, { ...complex, isOpen: true }] },
  {
    title: 'Textes longs, couleurs données',
    props: [
      {
        ...complex,
        componentText: 'Pack Famille, responsabilité civile et protection juridique pour vous et vos enfants à charge',
        description: 'par mois, la première année',
        style: { '--background-main-container': 'var(--color-night)', '--background-read-more-closed': 'var(--color-black)' },
      },
    ],
  },
];
