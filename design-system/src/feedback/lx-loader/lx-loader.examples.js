/**
 * Adds a button that shows the loader for two seconds. The loader has to close by itself, as it covers every button that could close it.
 */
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
