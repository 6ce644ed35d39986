/**
 * Supplies titled groups of property sets for `lx-radio-buttons-list`, from a plain choice of
 * persons to long texts. `yesNo` and `people` are functions because the list writes `checked` into
 * its items: each call returns new objects, so a choice in one example can't change another.
 * `help` and `question` hold plain texts and flags, which are spread into several sets.
 */
const yesNo = () => [
  { id: 'oui', text: 'Oui', value: 'oui' },
  { id: 'non', text: 'Non', value: 'non', checked: true },
];
/**
 * These items have no `value`, so choosing the second one sends `lxClick` with its `id`, 2. Only
 * the last person has a third small line.
 */
const people = () => [
  {
    id: 1,
    text: 'Camille Aubertin',
    subtext: 'Né(e) le : 12/04/1981',
    subtext2: 'N° de sécurité sociale : 2 81 04 69 123 456 78',
    checked: true,
  },
  { id: 2, text: 'Malo Aubertin', subtext: 'Né(e) le : 03/09/2014', subtext2: 'N° de sécurité sociale : 1 14 09 69 123 481 22' },
  {
    id: 3,
    text: 'Jeanne Aubertin',
    subtext: 'Né(e) le : 21/01/2003',
    subtext2: 'N° de sécurité sociale : 2 03 01 69 123 207 54',
    subtext3: 'Fin de couverture : 30/09/2026',
  },
];
/**
 * Open and closed tooltips get the same icon here, so it doesn't change on a tap.
 */
const help = { iconOne: 'g55-info-circle', iconTwo: 'g55-info-circle' };
const question = { inputTitle: 'Votre véhicule peut-il rouler ?', leftSecondaryText: '*', noDivider: true, padding: true };

/**
 * The question in the error state copies its items with `checked: false`, so it starts unanswered.
 * An item's tooltip needs `tooltipActive` on both the list and the item, so only the e-mail row
 * has one. The last group shows the same long texts twice, first with `noEllipsis` and then
 * without, for comparison.
 */
export default [
  {
    title: 'Choix d’une personne',
    props: [{ radioButtonList: people(), padding: true, dividerFullWidth: true }],
  },
  {
    title: 'Questions',
    props: [
      {
        ...question,
        ...help,
        subtitle: 'En cas de doute, ne reprenez pas la route.',
        globalTooltipText: 'Un voyant rouge allumé ou une roue abîmée suffisent à l’immobiliser.',
        radioButtonList: yesNo(),
      },
      {
        ...question,
        radioButtonList: yesNo().map((item) => ({ ...item, checked: false })),
        showErrorState: true,
        validatorsErrors: ['Veuillez répondre à cette question.'],
        instructionText: 'Cette réponse nous aide à vous proposer un dépannage.',
      },
      { ...question, radioButtonList: yesNo(), disabled: true },
    ],
  },
  {
    title: 'Sans marge, en colonnes, bouton à droite, icône, infobulle',
    ground: 'white',
    props: [
      { inputTitle: 'Êtes-vous propriétaire ?', radioButtonList: yesNo(), noDivider: true, noSpaceBetweenElements: true, hasMargin: false },
      { inputTitle: 'Situation familiale', radioButtonList: yesNo(), showDesktopCol: true, padding: true },
      {
        ...help,
        radioButtonList: [
          { id: 1, text: 'Par SMS', subtext: '06 ** ** ** 24', leftIcon: 'g74-mobile' },
          { id: 2, text: 'Par e-mail', subtext: 'c*****n@exemple.fr', leftIcon: 'g12-phone', tooltipActive: true, checked: true },
        ],
        tooltipActive: true,
        tooltipText: 'Regardez aussi dans vos messages indésirables.',
        padding: true,
        radioPosition: 'right',
        filterOn: true,
      },
    ],
  },
  {
    title: 'Textes longs',
    props: [true, false].map((noEllipsis) => ({
      noEllipsis,
      padding: true,
      inputTitle: 'Avez-vous déjà déclaré ce dommage à un autre assureur, ou un tiers l’a-t-il déclaré en votre nom ?',
      radioButtonList: [
        {
          id: 1,
          text: 'Oui, je l’ai déclaré à l’assureur de l’immeuble, et le syndic de copropriété a mandaté un expert qui est déjà venu constater les dégâts dans mon logement',
        },
        { id: 2, text: 'Non' },
      ],
    })),
  },
];
