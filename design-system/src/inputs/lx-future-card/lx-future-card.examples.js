const futureCard = [
  { id: 1, image: 'assets/img/icons/a74-house-red.svg', text: 'Une maison', selected: true },
  { id: 2, image: 'assets/img/icons/a09-car-insurance.svg', text: 'Une voiture' },
];

export default [{ title: 'Vos projets', ground: 'white', props: [{ futureCard }] }];
