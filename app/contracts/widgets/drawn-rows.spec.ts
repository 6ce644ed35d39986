import { TestBed } from '@angular/core/testing';
import { drawnRows } from './drawn-rows';

it('a long list is drawn by and by, and all of it in the end', async () => {
  const rows = TestBed.runInInjectionContext(() => drawnRows(10, () => 300));
  rows.drawAll();
  expect([rows.count(), rows.isWhole()]).toEqual([35, true]);
  await vi.waitFor(() => expect(rows.count()).toBe(Infinity));
});
