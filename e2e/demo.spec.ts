import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { demoRecords } from '../simulator/customers/demo.ts';

test("the demo's records are those of the simulated customer", () => {
  for (const [path, record] of Object.entries(demoRecords)) {
    expect(JSON.parse(readFileSync(`assets/demo/${path}.json`, 'utf8')), `${path}: run "node tools/demo-data.ts"`).toEqual(record);
  }
});
