/**
 * Shows the same person twice: unmarked, then marked with a caption below the button.
 */
const profile = { padding: true, icon1: 'agent-avatar', text1: 'Camille Moreau', showText2: true, text2: 'Voir ses avis', showIcon: true };

export default [
  { title: 'À marquer, marqué', ground: 'sheet', props: [profile, { ...profile, isMarked: true, showText: true, text: 'Favori' }] },
];
