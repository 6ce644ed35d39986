/**
 * Property sets for lx-grey-card in two titled groups; they build on `card`, so a change to it
 * reaches every example.
 */
const card = { padding: true, description: 'Votre conseiller vous répond sous deux jours ouvrés.' };
const titled = { ...card, componentText: 'Demande envoyée' };
/**
 * `ionicIcon` makes `icon` a font icon's name; the 'f09-edit' example leaves it out and so names a
 * file.
 */
const glyph = { iconRightActive: true, ionicIcon: true, icon: 'ios-arrow-forward' };

export default [
  {
    title: 'Avec et sans titre',
    props: [card, { ...card, ...glyph }, titled, { ...titled, iconRightActive: true, icon: 'f09-edit' }],
  },
  {
    title: 'Textes longs',
    props: [{ ...titled, ...glyph, componentText: `${card.description} `.repeat(3), description: `${card.description} `.repeat(4) }],
  },
];
