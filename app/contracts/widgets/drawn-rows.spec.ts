/*
 * Follows the number of drawn rows through growth and filtering; `drawn` ticks first, so that
 * pending effects have run.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { drawnRows } from './drawn-rows';

it('renders a long list step by step until it is complete, also when a filter brings its rows back', async () => {
  const found = signal(300);
  const rows = TestBed.runInInjectionContext(() => drawnRows(10, found));
  const drawn = () => {
    TestBed.tick();
    return rows.count();
  };
  expect(drawn()).toBe(10);
  await new Promise(requestAnimationFrame);
  expect(drawn()).toBe(10);
  rows.drawAll();
  expect(drawn()).toBe(10);
  await vi.waitFor(() => expect(drawn()).toBe(300));
  // Gives max(10, min(5, 300)) = 10, so the count climbs from 10 again once 300 rows match.
  found.set(5);
  expect(drawn()).toBe(10);
  found.set(300);
  expect(drawn()).toBe(10);
  await vi.waitFor(() => expect(drawn()).toBe(300));
});
