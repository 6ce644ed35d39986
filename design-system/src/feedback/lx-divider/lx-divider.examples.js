/**
 * Shows the divider as a line, a title row and three spacers; the spacers also set `hrShow`,
 * because an empty block alone would leave its height invisible.
 */
export default [
  { title: 'Ligne', props: [{ hrShow: true }, { hrShow: true, fullWidth: true }] },
  {
    title: 'Titre avec image',
    props: [
      {
        logoText: true,
        padding: true,
        hrShow: true,
        fullWidth: true,
        text: 'Mes garanties',
        icon: './assets/img/icons/g54-info-outline-r.svg',
      },
    ],
  },
  {
    title: 'Espaces de 0,8, 1,6 et 3,2 rem',
    props: [
      { logoText: true, smallSize: true, hrShow: true },
      { logoText: true, hrShow: true },
      { logoText: true, bigSize: true, hrShow: true },
    ],
  },
];
