import { TestBed } from '@angular/core/testing';
import { drawnRows } from './drawn-rows';

it('renders a long list step by step until it is complete', async () => {
  const rows = TestBed.runInInjectionContext(() => drawnRows(10, () => 300));
  rows.drawAll();
  expect([rows.count(), rows.isWhole()]).toEqual([35, true]);
  await vi.waitFor(() => expect(rows.count()).toBe(Infinity));
});
