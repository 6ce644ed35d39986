/**
 * Supplies three examples of the list of options: closed with a tooltip in its heading, opened
 * with a validation message, and disabled.
 */
const options = [
  { id: 1, text: 'Assistance', subtitle: '24 heures sur 24', boolean: true },
  { id: 2, text: 'Bris de glace', tooltip: true, singleTooltipText: 'Vitres et optiques de phares.' },
  { id: 3, text: 'Véhicule de remplacement' },
];
const help = { tooltipActive: true, iconTooltipClosed: 'g55-info-circle', iconTooltipOpened: 'g55-info-circle' };
const list = { padding: true, text: 'Garanties en option', secondText: 'Sans engagement', elementsList: options, ...help };
/**
 * The choices are rendered only while the list is open, and no property opens it, so this taps the
 * heading's button, the first in the shadow root, once the component is ready.
 */
const open = (element) => element.componentOnReady().then(() => element.shadowRoot.querySelector('button').click());

export default [
  {
    title: 'Liste à ouvrir',
    ground: 'sheet',
    props: [
      { ...list, icon: 'g12-phone', globalTooltipText: 'Elles s’ajoutent à votre formule.' },
      {
        ...list,
        after: open,
        showErrorState: true,
        validatorsErrors: ['Une option au plus.'],
        instructionText: 'Vous pourrez changer d’avis.',
      },
      { ...list, disabled: true },
    ],
  },
];
