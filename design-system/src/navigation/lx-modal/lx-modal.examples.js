/**
 * Opens a modal from a button placed before it, outside the content that it shows and hides. The
 * content closes it through `closest`, which finds the surrounding `lx-modal`.
 */
const veil = 'position: fixed; inset: 0; display: grid; place-items: center; background: rgb(0 0 0 / 50%); color: white';

const close = `<button type="button" onclick="this.closest('lx-modal').dismiss()">Fermer</button>`;

/** Adds a button that opens the modal. */
function openByButton(modal) {
  const button = Object.assign(document.createElement('button'), { textContent: 'Ouvrir', onclick: () => modal.create() });
  modal.before(button);
}

export default [{ title: 'Par-dessus la page', props: [{ html: `<div style="${veil}">${close}</div>`, after: openByButton }] }];
