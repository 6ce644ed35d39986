/**
 * Sample notes for the note card: a plain one, one with a right icon, and one whose lines are
 * repeated 8 and 12 times to show long text.
 */
const note = { firstLineText: 'Note du 12 mars', secondLineText: 'Penser à joindre le devis du garage.' };

export default [
  {
    title: 'Note',
    props: [
      note,
      { ...note, iconRightActive: true, iconRight: 'ios-arrow-forward' },
      { firstLineText: `${note.firstLineText}, `.repeat(8), secondLineText: `${note.secondLineText} `.repeat(12) },
    ],
  },
];
