/**
 * Gives two appointments; only the first has `freeHours`, so no free-time step follows the last
 * one.
 */
const appointments = [
  { redLabel: '09:00', blackLabel: 'Camille Moreau', greyLabel: 'Bilan de vos contrats', freeHours: '2 heures libres' },
  { redLabel: '12:00', blackLabel: 'Jean Petit', greyLabel: 'Signature' },
];

export default [{ title: 'Une journée', ground: 'sheet', props: [{ padding: true, appointments }] }];
