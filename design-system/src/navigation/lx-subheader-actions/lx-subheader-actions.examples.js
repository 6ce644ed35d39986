/**
 * Supplies a full set of bar settings and variations of it. Two examples show the filters and
 * icons; the other two carry an `after` function whose clicks bring the bar into selection mode,
 * as that mode is private state that no prop can set.
 */
const bar = {
  padding: true,
  filterIcon: 'filter.svg',
  icons: ['g15-appointment-red.svg', 'f09-edit.svg'],
  iconActions: ['Choisir une date', 'Modifier'],
  rightText: 'Sélectionner',
  filters: [{ tag: 'Cette année' }, { tag: 'Santé' }],
  dropdownTitle: 'Actions',
  dropdownIconClosed: 'ios-arrow-down',
  dropdownIconOpened: 'ios-arrow-up',
  dropdownActions: ['Télécharger les documents', 'Les envoyer par e-mail'],
  cancelSelectText: 'Terminer',
  isCheckboxPresent: true,
  checkboxLeftText: 'Tout sélectionner',
};

/**
 * Returns a function that clicks the given selectors in order inside the shadow root.
 */
const tap = (...parts) =>
  async function (element) {
    await element.componentOnReady();
    for (const part of parts) {
      element.shadowRoot.querySelector(part).click();
      // The next part may exist only after a rendering: `.title` is drawn once the click on
      // `.mode` has started the selection.
      await new Promise(requestAnimationFrame);
    }
  };

export default [
  {
    title: 'Filtrer une liste',
    ground: 'sheet',
    props: [bar, { ...bar, rightFilterIcon: true, tagAlwaysVisible: true, filters: [{ tag: 'Cette année' }] }],
  },
  {
    title: 'Sélectionner dans une liste',
    ground: 'sheet',
    props: [
      { ...bar, after: tap('.mode') },
      { ...bar, checked: true, after: tap('.mode', '.title') },
    ],
  },
];
