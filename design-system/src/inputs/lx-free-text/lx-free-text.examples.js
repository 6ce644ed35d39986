const text = {
  padding: true,
  title: 'Votre note',
  text: 'Appeler le garage avant vendredi.',
  maxLength: 120,
  actionTitle1: 'Annuler',
  actionTitle2: 'Enregistrer',
};

export default [
  {
    title: 'Au repos, en cours',
    ground: 'sheet',
    props: [
      text,
      { ...text, after: (element) => element.componentOnReady().then(() => element.shadowRoot.querySelector('button').click()) },
    ],
  },
];
