/**
 * Supplies sample call cards that vary one base entry: texts as plain paragraphs or buttons, white
 * on red, and a label long enough to wrap.
 */
const card = { icon: 'g12-phone-r', label: 'Assistance, jour et nuit', input: '01 99 00 12 34', padding: true };

export default [
  { title: 'Un numéro, des textes à toucher', ground: 'sheet', props: [card, { ...card, enableCursorPointer: true }] },
  { title: 'Sur fond rouge', ground: 'red', props: [{ ...card, backgroundstart: true, padding: false }] },
  {
    title: 'Texte long',
    ground: 'sheet',
    props: [{ ...card, label: 'Assistance aux personnes et aux véhicules en France et à l’étranger, jour et nuit' }],
  },
];
