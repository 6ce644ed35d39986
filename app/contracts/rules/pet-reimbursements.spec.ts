/*
 * Runs `paidClaims()` on claims and reimbursement records from small helpers, then compares the id
 * of the current claim and those of the past ones.
 */
import { paidClaims } from './pet-reimbursements';

/**
 * Any non-empty `dateFin` makes a claim closed; the date itself isn't read.
 */
const closed = (id: string) => ({ id, dateFin: '03062026' });
const open = (id: string) => ({ id });
const paid = (id: string, montantRembourse = 12) => ({ id, montantRembourse, remboursements: [{ victime: id }] });

it.each([
  ['the open claim first', [closed('a'), open('b'), closed('c')], [paid('a'), paid('b'), paid('c')], 'b', ['a', 'c']],
  ['no claim without a reimbursement', [open('a'), closed('b'), closed('c')], [paid('a', 0), paid('b', 0), paid('c')], undefined, ['c']],
  ['nothing without payments', [open('a')], [{ id: 'a', montantRembourse: 5 }], undefined, []],
  ['nothing without claims', [], [], undefined, []],
])('shows %s', (_, claims, records, current, past) => {
  const found = paidClaims(claims, records);
  expect([found.current?.claim.id, found.past.map(({ claim }) => claim.id)]).toEqual([current, past]);
});
