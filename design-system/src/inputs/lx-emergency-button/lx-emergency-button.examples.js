const style = { '--lx-emergency-button-position': 'static' };

export default [
  {
    title: 'À gauche, à droite',
    props: [
      { style, text: 'Urgence', icon: 'chevron-right-circle-white' },
      { style, text: 'Urgence', buttonPosition: 'right' },
    ],
  },
];
