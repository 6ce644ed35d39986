import { cardDate } from './card-slides';

beforeAll(() => void vi.stubEnv('TZ', 'America/Martinique'));
afterAll(() => void vi.unstubAllEnvs());

it.each([
  // There was no summer time in 1953, but the back end may count with it.
  ['1953-06-17T22:00Z', '18/06/1953'],
  ['2023-12-31T23:00Z', '01/01/2024'],
  ['2024-06-30T21:00Z', '30/06/2024'],
  ['2024-06-30T22:00Z', '01/07/2024'],
])('reads the card date %s as %s, also overseas', (moment, day) => {
  expect(cardDate(Date.parse(moment))).toBe(day);
});
