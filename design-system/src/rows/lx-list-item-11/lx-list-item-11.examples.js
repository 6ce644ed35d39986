/**
 * Shows a row whose `icon1` is a URL, as `kvtIcon` is unset.
 */
export default [
  {
    title: 'Photo de profil',
    ground: 'sheet',
    props: [{ padding: true, icon1: 'assets/img/icons/default.jpg', text1: 'Photo de profil', link: 'Modifier' }],
  },
];
