/**
 * Supplies sample property sets for the consent checkbox, grouped by the background on which they
 * are shown. The shared pieces are spread into the sets, where keys written after a piece override
 * it. The sets for the red ground pass `isBackground`, which gives the text and the box their
 * light look.
 */
const plain = [{ text: 'Je certifie que les informations ci-dessus sont sincères et exactes.' }];
const linked = [
  { text: 'J’ai lu et j’accepte les' },
  { text: 'conditions générales', clickableActive: true, url: 'https://exemple.fr/conditions' },
  { text: 'du contrat et je demande que mes remboursements soient versés sur ce nouveau compte.' },
];
const black = { black: true, arrayText: plain };
/**
 * `iconOne` is the icon while the tooltip is open, `iconTwo` the one while it is closed.
 */
const help = { tooltip: true, tooltipText: 'Vous pouvez changer d’avis à tout moment.', iconOne: 'info-red', iconTwo: 'g55-info-circle' };

export default [
  {
    title: 'Consentement',
    ground: 'white',
    props: [
      black,
      { ...black, checked: true },
      { black: true, arrayText: linked, ...help },
      { black: true, arrayText: linked, left: false },
      { ...black, error: 'required', textError: 'Veuillez certifier vos informations pour continuer.' },
      { ...black, checked: true, disableCheckbox: true },
      { ...black, checked: true, disabled: true },
    ],
  },
  {
    title: 'Sur un fond rouge',
    ground: 'red',
    props: [
      { isBackground: true, arrayText: linked, checked: true },
      { isBackground: true, arrayText: plain, isCheckboxWhite: true, checked: true },
      { isBackground: true, arrayText: plain, textError: 'Veuillez certifier vos informations pour continuer.' },
    ],
  },
];
