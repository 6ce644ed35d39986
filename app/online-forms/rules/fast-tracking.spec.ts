/*
 * Checks how raw workflow events become the rows of the list of sent requests. Each test builds
 * events with `event`, which starts from a complete request and replaces single details, and
 * passes them through `shown` to `fastTrackingItems`. The expected rows cover filtering, order,
 * texts and missing values.
 */
import { fastTrackingItems } from './fast-tracking';

/**
 * The late hour shows that the day is cut from the text: 23:30 stays 18 September in any time
 * zone.
 */
const WHOLE = {
  acte: ['Relevé'],
  dateEnvoi: ['2023-09-18T23:30:00'],
  canalDeRoutage: ['BT_FENDREL'],
  typeReference: ['CONTRAT'],
  reference: ['12'],
  idFendrel: ['a'],
};

/**
 * Repeats only `idFendrel` for each timestamp, as a second copy of another detail would exclude
 * the request. An empty list leaves the key out.
 */
const event = (
  values: Partial<Record<string, (string | undefined)[]>>,
  status = 'IN_PROGRESS',
  timestamps = ['2023-09-18T10:00:00+02:00'],
) => ({
  status,
  attribute: Object.entries({ ...WHOLE, ...values }).flatMap(([key, all]) =>
    timestamps.flatMap((timestamp, index) =>
      key === 'idFendrel' || !index ? (all ?? []).map((value) => ({ key, value, timestamp })) : [],
    ),
  ),
});
const shown = (...stepEventList: ReturnType<typeof event>[]) => fastTrackingItems({ workflow: { step: [{ stepEventList }] } });

it('shows the requests with all details, the last processed one first', () => {
  const rows = shown(
    event({ acte: ['old'] }),
    event({ acte: ['one', 'two'] }),
    event({ idFendrel: [] }),
    // The second timestamp is the latest, although the first one would be if they were compared as texts.
    event({ acte: ['new'] }, 'WAITING', ['2023-09-18T09:00:00+02:00', '2023-09-18T08:30:00+00:00', '2023-09-17T10:00:00+02:00']),
  );
  // In UTC, `new` was last processed at 08:30 and `old` at 08:00. The other two events drop out,
  // one with two `acte`, one without `idFendrel`.
  expect(rows.map(({ libelle }) => libelle)).toEqual(['new', 'old']);
  expect(rows[0]).toMatchObject({
    formatedDate: '18\u00a0septembre 2023',
    status: { color: 'orange' },
    detail: { title: 'CONTRAT n° 12' },
  });
  expect([{}, { workflow: { step: [] } }].map(fastTrackingItems)).toEqual([[], []]);
});

it('shows a request even if some of its details have no value', () => {
  // `[undefined]` keeps the attribute without a value, so it still counts as present once.
  const [row] = shown(event({ dateEnvoi: [undefined], reference: [undefined] }, 'CANCELLED'));
  expect([row.formatedDate, row.detail.title, row.status.title]).toEqual(['-', 'CONTRAT', '']);
});

it.each([
  ['BT_FENDREL', 'IN_PROGRESS', ['5'], 'BT_FENDREL.IN_PROGRESS.delai', '5'],
  ['BT_FENDREL', 'IN_PROGRESS', [], 'BT_FENDREL.IN_PROGRESS.no_delai', ''],
  ['BT_FENDREL', 'TERMINATED', ['5'], 'BT_FENDREL.TERMINATED', ''],
  ['BT_FENDREL', 'CANCELLED', ['5'], '', ''],
  ['TRF_SANTE', 'TERMINATED', ['10'], 'TRF_SANTE.delai', '10'],
  ['TRF_GESTION', 'WAITING', ['5'], 'TRF_GESTION', ''],
  ['MAIL', 'WAITING', ['5'], '', ''],
])('tells what happens next: %s, %s, %o', (channel, status, delaiEngagement, key, informationAttributes) => {
  const [{ detail }] = shown(event({ canalDeRoutage: [channel], delaiEngagement }, status));
  // An empty `key` stays empty instead of becoming a bare prefix.
  expect(detail).toMatchObject({ information: key && `fast.tracking.detail.${key}`, informationAttributes });
});
