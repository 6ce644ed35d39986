/**
 * Sample timeline of three entries, each spreading `remove` for the icon and text of its delete
 * button.
 */
const remove = { icon3: 'chevron-right-circle-white.svg', text4: 'Supprimer' };
/**
 * An icon or lower text shows only with its own visibility switch; the third entry sets none, so
 * it has no lower block.
 */
const timelineItems = [
  { ...remove, text: '12 décembre', text1: 'Consultation', icon: 'call-circle.svg', isIconVisible: true },
  {
    ...remove,
    text: '15 décembre',
    text1: 'Pharmacie',
    icon2: 'default.jpg',
    isIcon2Visible: true,
    roundIcon: true,
    text2: 'Pharmacie du Marais',
    isText2Visible: true,
    text3: 'Ordonnance de 3 mois',
    isText3Visible: true,
  },
  { ...remove, text: '20 décembre', text1: 'Remboursement' },
];

export default [{ title: 'Trois étapes', ground: 'sheet', props: [{ padding: true, timelineItems }] }];
