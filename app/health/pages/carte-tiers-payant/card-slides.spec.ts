import { cardDate } from './card-slides';

it.each([
  ['2023-12-31T22:59Z', '31/12/2023'],
  ['2023-12-31T23:00Z', '01/01/2024'],
  ['2024-06-30T21:00Z', '30/06/2024'],
  ['2024-06-30T22:00Z', '01/07/2024'],
])('reads the card date %s as %s', (moment, day) => {
  expect(cardDate(Date.parse(moment))).toBe(day);
});
