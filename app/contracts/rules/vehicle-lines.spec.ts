/*
 * Checks which lines `vehicleLines` fills for a vehicle, and with what text. Each case pairs a
 * vehicle with the complete set of labels and values expected, so a line that appears without
 * being listed fails the case just as a missing one does. The cases include values that must stay
 * hidden, such as a car's weight or a bonus of 0.
 */
import type { TypedVehicle } from './contract-helper';
import { vehicleLines } from './vehicle-lines';

const [CAR, TWO_WHEELS, CARAVAN] = ['vehiculeQuatreRoues', 'vehiculeDeuxRoues', 'caravane'];

it.each<[TypedVehicle, Record<string, string>]>([
  [{ type: CAR, poids: 900, genre: 'VP', cylindree: 1200, valeurAssuree: 5, puissance: 5 }, { pf: '5 cv' }],
  [
    { type: TWO_WHEELS, poids: 900, cylindree: '125', bonus: 0, malus: 1.1 },
    { cylindree: '125 cm', malus: '110 %' },
  ],
  [
    { type: CARAVAN, poids: 1100, genre: 'Caravane', cylindree: 1, valeurAssuree: 14500 },
    { poid: '1100 kg', genre: 'Caravane', 'valeur.assuree': '14500 €' },
  ],
  [
    { type: CAR, miseEnCirculation: '14112013', bonus: 0.5 },
    { 'date.circulation': '14/11/2013', bonus: '0.5' },
  ],
  [{ type: CAR, nomTitulaireCarteGrise: 'AUBERTIN' }, {}],
  [
    { type: CAR, contrat: 'NEW_AUTO', codePostalGarage: '69003', communeGarage: 'LYON', garageClosNA: '- Clos', libelleGarage: 'other' },
    { garage: '69003 LYON - Clos' },
  ],
  [{ type: CAR, codePostalGarage: '69003', communeGarage: 'LYON', garageClos: true, libelleGarage: 'Clos' }, { garage: '69003 LYON Clos' }],
  [{ type: CAR, codePostalGarage: '69003', communeGarage: 'LYON', garageClos: false, libelleGarage: 'Clos' }, { garage: '69003 LYON' }],
])('a vehicle like %j shows %j', (vehicle, shown) => {
  // The translator strips the prefix from a key, so the unit "contract.auto.cv" comes out as "cv".
  const lines = vehicleLines(vehicle, '01 juillet', (key) => key.replace('contract.auto.', '')).filter(({ value }) => value);
  expect(Object.fromEntries(lines.map(({ label, value }) => [label.replace('contract.auto.', ''), value]))).toEqual(shown);
  // Lines without a note are left out here, since the due date belongs to bonus and malus.
  expect(lines.filter(({ labelNote }) => labelNote).every(({ labelNote }) => labelNote === '01 juillet')).toBe(true);
});
