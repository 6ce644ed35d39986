/**
 * Supplies sample property sets for the dropdown field, grouped into sections with a title and a
 * ground colour. The shared base sets are spread into many of the samples, so a change to one of
 * them shows up in several sections at once. Samples built on them then add the state they show,
 * such as an error, a disabled field or an open list.
 */
const acts = ['Dentaire', 'Optique', 'Hospitalisation'].map((titleUp, at) => ({ titleUp, key: `${at}` }));
/**
 * Spreading copies only the reference to `acts`, so samples built on this share one array. Its
 * keys are the positions as text: "Optique" has key "1", yet the samples select it by its title.
 */
const field = { label: 'Nature de la prestation', placeholder: 'Choisissez dans la liste', elementList: acts };
const help = {
  isTooltipPresent: true,
  tooltipText: 'Elle figure sur votre devis.',
  iconTooltipClosed: 'g55-info-circle',
  iconTooltipOpened: 'g55-info-circle',
};

/**
 * Properties written after a spread win over those inside it. The opened sample adds a block
 * margin, which keeps space above and below the field.
 */
export default [
  {
    title: 'Listes',
    ground: 'white',
    props: [
      { ...field, leftSecondaryText: '*' },
      { ...field, ...help, value: 'Optique', instructionText: 'Un seul acte par demande.' },
      { ...field, showErrorState: true, validatorsErrors: ['Veuillez choisir une prestation.'] },
      { ...field, value: 'Optique', disabled: true },
      {
        label: 'État du dossier',
        value: 'En cours',
        elementList: [
          { titleUp: 'En cours', dotColor: '#ff9f00' },
          { titleUp: 'Clos', dotColor: '#7ed321' },
        ],
      },
    ],
  },
  {
    title: 'Recherche',
    ground: 'white',
    props: [
      {
        label: 'Adresse',
        isSearchDropdown: true,
        placeholder: 'Numéro, rue, ville',
        linkText: 'Saisir mon adresse',
        elementList: [
          { titleUp: '12 rue des Tilleuls 69003 Lyon', key: '0' },
          { titleUp: '12 rue des Tilleuls 69100 Villeurbanne', key: '1' },
        ],
      },
    ],
  },
  { title: 'Ouverte', ground: 'white', props: [{ ...field, value: 'Optique', style: { 'margin-block': '16rem' }, opened: true }] },
  { title: 'Sur un fond rouge', ground: 'red', props: [{ ...field, ...help, isBackground: true }] },
  {
    title: 'Textes longs',
    ground: 'white',
    props: [
      {
        label: 'Garantie concernée par la demande, telle qu’elle figure dans vos conditions particulières',
        value: 'Incapacité temporaire totale de travail à la suite d’un accident ou d’une maladie professionnelle',
        elementList: [{ titleUp: 'Incapacité temporaire totale de travail à la suite d’un accident ou d’une maladie professionnelle' }],
      },
    ],
  },
];
