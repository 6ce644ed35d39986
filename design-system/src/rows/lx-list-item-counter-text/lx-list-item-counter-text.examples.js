const row = { counter: 3, primaryText: 'Sinistres en cours', isIonicon: true };

export default [
  {
    title: 'Fermé, ouvert',
    ground: 'sheet',
    props: [row, { ...row, counter: 0, primaryText: 'Demandes', isOpen: true, isAllClickableIonicon: true }],
  },
];
