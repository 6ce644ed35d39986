/**
 * Sample rows with the same three lines: `badgeStatus` turns the first badge green, while the
 * second, with neither that nor a `badgeBgColor`, becomes white.
 */
const lines = { padding: true, secondtitle: 'Dégât des eaux', subtitle: 'Villa des Tilleuls', date: '12/11/2026' };

export default [
  {
    title: 'Titre et lignes',
    ground: 'sheet',
    props: [
      {
        ...lines,
        title: 'Habitation',
        badgeActive: true,
        badgetitle: 'En cours',
        badgeStatus: true,
        iconActive: true,
        icon: 'ios-arrow-forward',
      },
      { ...lines, title: 'Habitation', badgeActive: true, badgetitle: 'Clos', iconLeftActive: true, iconLeft: 'products/a74-house' },
    ],
  },
];
