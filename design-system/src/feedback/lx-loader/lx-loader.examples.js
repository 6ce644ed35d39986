/** A button shows it for two seconds, as it covers what could put it away. */
function showByButton(loader) {
  const show = () => loader.create().then(() => setTimeout(() => loader.dismiss(), 2000));
  loader.before(Object.assign(document.createElement('button'), { textContent: 'Montrer', onclick: show }));
}

export default [
  {
    title: 'Deux secondes sur toute la fenêtre',
    props: [{ gifIcon: 'loading', text: 'Chargement de vos contrats en cours', after: showByButton }],
  },
];
