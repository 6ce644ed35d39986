const widths = ['S', 'M', 'L', 'XL'].map((breakpoint) => ({ breakpoints: [breakpoint], html: `Cette fenêtre est ${breakpoint}.` }));

export default [{ title: 'Selon la largeur de la fenêtre', props: widths }];
