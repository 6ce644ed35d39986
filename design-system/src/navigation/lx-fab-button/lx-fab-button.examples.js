/**
 * Shows the contact button closed with its default icon, then open with a picture and a coloured
 * dot. `ways` holds icon names, and `open` taps the button once the element is ready.
 */
const ways = { telephone: 'g12-phone-r', chat: 'g01-ask-question-r', info: 'g54-info-outline-r' };
const here = { '--lx-fab-button-position': 'relative', 'min-height': '23rem' };
const open = (element) => element.componentOnReady().then(() => element.shadowRoot.querySelector('button').click());

export default [
  {
    title: 'Fermé, ouvert',
    props: [
      { ...ways, style: { '--lx-fab-button-position': 'relative' } },
      { ...ways, imagePath: 'assets/img/icons/default.jpg', presence: true, colorDot: '#26713a', style: here, after: open },
    ],
  },
];
