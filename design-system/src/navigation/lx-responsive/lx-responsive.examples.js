/**
 * Sample properties for one text shown at all widths and one text for each single breakpoint.
 */
const all = ['S', 'M', 'L', 'XL'];
const widths = all.map((breakpoint) => ({ breakpoints: [breakpoint], html: `Cette fenêtre est ${breakpoint}.` }));

export default [
  { title: 'Selon la largeur de la fenêtre', props: [{ breakpoints: all, html: 'Ce texte est sur toutes les fenêtres.' }, ...widths] },
];
