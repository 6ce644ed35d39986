const veil = 'position: fixed; inset: 0; display: grid; place-items: center; background: rgb(0 0 0 / 50%); color: white';

/** Adds a button that opens the modal. A tap on the backdrop closes the modal. */
function openByButton(modal) {
  const button = Object.assign(document.createElement('button'), { textContent: 'Ouvrir', onclick: () => modal.create() });
  modal.before(button);
  modal.firstElementChild.onclick = () => modal.dismiss();
}

export default [{ title: 'Par-dessus la page', props: [{ html: `<div style="${veil}">Touchez pour fermer</div>`, after: openByButton }] }];
