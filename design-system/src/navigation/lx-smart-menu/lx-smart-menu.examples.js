/**
 * Sample properties for a menu of three choices; the two samples differ only in the custom
 * property that sets the container's position to `relative` in the first.
 */
const menu = {
  iconOpen: 'g01-ask-question-r',
  iconClose: 'chevron-right-circle',
  smartMenuIcons: [
    { text: 'Déclarer un sinistre', icon: 'f03-report-damage' },
    { text: 'Appeler l’assistance', icon: 'g12-phone-r' },
    { text: 'Trouver un professionnel de santé près de chez moi', icon: 'f24-find-agent' },
  ],
};

export default [
  { title: 'Dans la page', props: [{ ...menu, style: { '--lx-container-smart-menu-position': 'relative' } }] },
  { title: 'Par-dessus la page', props: [menu] },
];
