/**
 * Sample properties for the action bar: one to four actions, actions beside agents, and the
 * waiting state. All of them draw on the two lists below, cut with `slice` to vary the count.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const ctas = [
  { id: 'claim', icon: icon('g23-esclamation-mark-circle'), text: 'Déclarer un sinistre' },
  { id: 'help', icon: icon('call-circle'), text: 'Assistance' },
  { id: 'card', icon: icon('f36-policy-documents'), text: 'Carte de tiers payant' },
];
const agents = [
  { id: 1, image: icon('e12-man-agent'), name: 'Votre conseiller', surname: 'Camille Aubertin' },
  { id: 2, image: icon('e12-man-agent'), name: 'Votre agence', surname: 'Saint-Jean-de-Luz Centre' },
];
/**
 * No actions or agents come with these flags, so the placeholders stay.
 */
const lazy = { isLazyLoadingActive: true, isCtaAnimationPresent: true, isAgentAnimationPresent: true };

/**
 * The sample with four actions repeats the second one, so two of its buttons send the same `id`.
 */
export default [
  { title: 'Une à quatre actions', props: [{ ctas: ctas.slice(0, 1) }, { ctas: ctas.slice(1) }, { ctas }, { ctas: [...ctas, ctas[1]] }] },
  {
    title: 'Avec les conseillers',
    props: [
      { ctas: ctas.slice(1, 2), agents },
      { ctas: ctas.slice(1, 2), agents: agents.slice(0, 1) },
    ],
  },
  { title: 'En attente', props: [lazy] },
];
