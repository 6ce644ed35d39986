/**
 * The second number shows as "12345" under the default `truncateTo` of 5; the third row, without
 * `isActive`, shows "-".
 */
export default [
  {
    title: 'Titre et nombre',
    ground: 'sheet',
    props: [
      { padding: true, title: 'Messages', isActive: true, number: '12' },
      { padding: true, title: 'Numéro coupé', isActive: true, number: '1234567' },
      { padding: true, title: 'Sans nombre', backgroundColor: 'var(--color-sunken)' },
    ],
  },
];
