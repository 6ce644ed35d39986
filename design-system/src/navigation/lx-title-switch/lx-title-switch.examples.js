/**
 * Supplies three titles with different backgrounds and text colours. The examples use the list
 * whole, cut to its first item, and with a long title put in front, which makes four.
 */
const titles = [
  { title: 'Santé', subtitle: 'Complémentaire Équilibre', backgroundColor: '#fbefec' },
  {
    title: 'Auto',
    subtitle: 'Formule Tous Risques',
    backgroundColor: '#c5281c',
    titleColor: '#fff',
    subtitleColor: '#fff',
    arrowColor: '#fff',
  },
  { title: 'Habitation', subtitle: 'Appartement, 12 rue des Tilleuls', backgroundImage: 'default' },
];

export default [
  {
    title: 'Trois titres, un seul, un titre long',
    props: [
      { switchTitleItems: titles, startingSlide: 1 },
      { switchTitleItems: titles.slice(0, 1) },
      { switchTitleItems: [{ title: 'Responsabilité civile des associations sportives', subtitle: 'Contrat 0041730016' }, ...titles] },
    ],
  },
];
