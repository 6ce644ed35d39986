/**
 * Demo data for the claim stepper, exported as titled groups in which each object of `props` holds
 * the properties of one example. `claims` goes through completed, current and future steps and
 * serves the plain and the folded examples; `described` adds the other states and a description
 * with a clickable part. `substep` builds one substep, and its empty default date leaves the date
 * out.
 */
const substep = (text, claimDescriptionText, date = '') => ({ claimData: { date, text }, claimDescriptionText });
const claims = [
  {
    titleClaimText: 'Déclaration',
    status: 'completed',
    substeps: [substep('Sinistre déclaré', 'Date : 14/12/2026 ● Canal : Espace client')],
  },
  { titleClaimText: 'Étude du dossier', status: 'completed', substeps: [substep('Garantie acquise', 'Franchise : 250 €')] },
  {
    titleClaimText: 'Expertise',
    status: 'current',
    icon: 'btn_scroll_down.svg',
    substeps: [
      substep('Expert mandaté', 'Cabinet des Tilleuls', '18/12/2026'),
      substep('Rendez-vous fixé', 'Au 112 boulevard des Tilleuls', '22/12/2026'),
    ],
  },
  { titleClaimText: 'Indemnisation', status: 'uncompleted' },
  { titleClaimText: 'Clôture du dossier', status: 'uncompleted' },
];
/**
 * `substeps: undefined` has to follow the spread, or the substeps of `claims[0]` would show as
 * well.
 */
const described = [
  {
    ...claims[0],
    substeps: undefined,
    claimDescriptionText: [{ text: 'Un document manque. ' }, { text: 'Envoyer le document', clickable: true }],
  },
  { titleClaimText: 'Refusé', status: 'rejected', icon: 'close-circle.svg', claimData: { date: '20/12/2026', text: 'Hors garantie' } },
  { titleClaimText: 'Suspendu', status: 'suspended', icon: 'close-circle.svg', claimData: { text: 'En attente d’un document' } },
  { titleClaimText: 'Autres couleurs', status: 'completed', hasAlternativeColors: true, claimData: { date: '21/12/2026' } },
];
/**
 * The element starts with the latest step at the top, so top-down examples must pass false.
 */
const down = { isOrderFromBottomToTop: false, showHiddenText: 'Voir les étapes précédentes' };

/**
 * In the folded group, the last completed step has index 1: "also-first" leaves the link and three
 * steps, "not-first" also keeps the first step.
 */
export default [
  { title: 'De haut en bas', ground: 'white', props: [{ ...down, claims }] },
  { title: 'De bas en haut', ground: 'white', props: [{ claims }] },
  {
    title: 'Étapes repliées',
    ground: 'white',
    props: [
      { ...down, claims, stepsHidden: 'also-first' },
      { ...down, claims, stepsHidden: 'not-first' },
    ],
  },
  { title: 'Autres états', ground: 'white', props: [{ ...down, claims: described }] },
];
