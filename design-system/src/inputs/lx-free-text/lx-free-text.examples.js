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
    props: [text, { ...text, after: open }],
  },
];

async function open(field) {
  await field.componentOnReady();
  // The field takes the focus, and the page would scroll to it.
  const top = scrollY;
  field.addEventListener('focusin', () => requestAnimationFrame(() => scrollTo(0, top)), { once: true });
  field.shadowRoot.querySelector('button').click();
}
