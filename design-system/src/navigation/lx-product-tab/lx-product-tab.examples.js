const icon = (name) => `assets/img/icons/${name}.svg`;
const arrows = { arrowLeftPath: icon('chevron-left-circle'), arrowRightPath: icon('chevron-right-circle') };
const productsOf = (...products) =>
  products.map(([imageDescription, picture], id) => ({ id, imageDescription, imagePath: picture && icon(picture), isActive: id === 1 }));
const pictures = [
  ['Auto', 'a09-car-insurance'],
  ['Habitation', 'a74-house-red'],
  ['Santé', 'b02-health-insurance'],
  ['Animaux', 'a14-pet-insurance'],
];
const texts = [['Auto'], ['Habitation principale et résidences secondaires'], ['Complémentaire santé'], ['Épargne']];

export default [
  { title: 'Avec images', ground: 'wide', props: [{ ...arrows, productList: productsOf(...pictures) }] },
  {
    title: 'Avec et sans image, textes longs',
    ground: 'wide',
    props: [{ ...arrows, productList: productsOf(...texts, ...pictures, ...pictures) }],
  },
  {
    title: 'Une seule flèche',
    ground: 'wide',
    props: [{ arrowRightPath: arrows.arrowRightPath, productList: productsOf(...pictures.slice(0, 2)) }],
  },
];
