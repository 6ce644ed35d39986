/**
 * Builds example props for the vehicle drawings: `zones(5, 1)` gives ids 0 to 4 with only 1
 * filled, and each count matches the drawing's places.
 */
const zones = (count, ...damaged) => Array.from({ length: count }, (_, id) => ({ id, filled: damaged.includes(id) }));
const damage = { padding: true, clickable: true, caption: 'Touchez les parties endommagées' };

export default [
  {
    title: 'Voiture, camion, vélo',
    ground: 'sheet',
    props: [
      { ...damage, svg: 'CAR', carCircleList: zones(9, 0, 2), showButton: true },
      { ...damage, svg: 'TRUCK', truckCircleList: zones(7, 4) },
      { ...damage, svg: 'BIKE', bikeCircleList: zones(5) },
    ],
  },
];
