/** Adds a button that opens the panel, and hides the panel when it sends `openListEvent`. */
function openByButton(panel) {
  // The button goes in front of the panel, so it stays visible and can open the panel again after
  // `dismiss`.
  panel.before(Object.assign(document.createElement('button'), { textContent: 'Ouvrir', onclick: () => panel.create() }));
  // Closing or applying only sends `openListEvent`; without this listener the panel would stay on
  // screen.
  panel.addEventListener('openListEvent', () => panel.dismiss());
}

/**
 * `checkbutton` enables the apply button; without it only reset, close and the choices could be
 * tried.
 */
export default [
  {
    title: 'Avec une liste et des préférences',
    props: [
      {
        filterText: 'Filtrer les documents',
        applyButton: 'Appliquer',
        resetButton: 'Effacer les filtres',
        textPreference: 'Mes préférences',
        filterPreferences: [{ text: 'Non lus' }, { text: 'À signer' }],
        dropdownList: [
          {
            dropdownLabel: 'Contrat',
            dropdownPlaceholder: 'Tous les contrats',
            dropDown: [{ titleUp: 'Auto' }, { titleUp: 'Habitation' }],
          },
        ],
        padding: true,
        checkbutton: true,
        after: openByButton,
      },
    ],
  },
];
