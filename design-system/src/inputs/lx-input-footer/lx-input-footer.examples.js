const bar = { activeInput: true, placeholderInputValue: 'Votre message', isNativeApp: false };

export default [
  {
    title: 'Avec un lien, avec une photo, inactive',
    ground: 'sheet',
    props: [
      {
        ...bar,
        userMessage: 'www.orvantis.example/constat',
        titlePreview: 'Bien préparer son constat',
        url: 'https://www.orvantis.example/constat',
        animationShowPreviewLink: 'show',
      },
      { ...bar, showIconPhoto: true },
      { ...bar, activeInput: false },
    ],
  },
];
