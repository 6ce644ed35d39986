/**
 * Example props for the bar, at 75 and at 100, where the right text takes its full-bar style.
 */
const bar = { padding: true, belowTextsActive: true, textLeft: '3 pièces sur 4', textRight: '75 %', barValue: 75 };

export default [
  {
    title: 'En cours, complète',
    ground: 'sheet',
    props: [bar, { ...bar, textLeft: '4 pièces sur 4', textCentral: 'Dossier', textRight: '100 %', barValue: 100, barColor: '#26713a' }],
  },
];
