/**
 * Supplies example props for the checkbox list, built from shared texts and a helper that cuts
 * records from `parts`. Lists of two or four choices stay below the default minimum of five and
 * show as plain boxes, while those of seven become dropdowns.
 */
const parts = ['Pare-brise', 'Capot', 'Portière avant gauche', 'Portière avant droite', 'Aile avant', 'Toit', 'Coffre'];
/**
 * `list(4, [1])` gives ids 0 to 3 with only "Capot" checked. The id equals the position, and a
 * count above seven yields no further records.
 */
const list = (count, chosen = []) => parts.slice(0, count).map((description, id) => ({ id, description, checked: chosen.includes(id) }));
const damage = {
  padding: true,
  topText: 'Quelles parties sont abîmées ?',
  leftSecondaryText: '*',
  selectionPlaceholderText: 'Choisissez une ou plusieurs parties',
  itemSelectedText: 'choix',
  selectAllItemsText: 'Tout choisir',
  unselectAllItemsText: 'Tout effacer',
};
const help = {
  tooltipActive: true,
  tooltipText: 'Regardez aussi sous le véhicule.',
  iconOne: 'g55-info-circle',
  iconTwo: 'g55-info-circle',
};

export default [
  {
    title: 'Liste courte',
    props: [
      { ...damage, ...help, checkboxElementList: list(4, [1]), instructionText: 'Plusieurs réponses possibles.' },
      { ...damage, checkboxElementList: list(2), validatorsErrors: ['Veuillez choisir au moins une partie.'] },
      {
        ...damage,
        checkboxListVersion: 'two-columns',
        checkboxElementList: [
          { ...list(1)[0], additionalInfo: 'Réparation sans franchise' },
          { ...list(2)[1], disabled: true, optionalDisableText: 'Déjà déclaré le 12/12/2026' },
        ],
      },
      { ...damage, checkboxElementList: list(2, [0]), disabled: true },
    ],
  },
  {
    title: 'Liste longue',
    props: [
      { ...damage, checkboxElementList: list(7) },
      { ...damage, checkboxElementList: list(7, [0, 1, 2, 3]), validatorsErrors: ['Trois parties au plus.'] },
      {
        ...damage,
        checkboxElementList: list(7, [1, 4]),
        style: { 'margin-bottom': '32rem' },
        // The field exists in the shadow root only after the first rendering, so the tap that
        // opens the dropdown waits for `componentOnReady`.
        after: (element) => element.componentOnReady().then(() => element.shadowRoot.querySelector('.box').click()),
      },
    ],
  },
];
