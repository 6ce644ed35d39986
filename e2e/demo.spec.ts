import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { demoRecords } from '../simulator/customers/demo.ts';

/**
 * Removes the years from the dates on which contracts ended and documents were created: they depend on when the demo's files were written.
 */
const withoutYears = (record: unknown) =>
  JSON.parse(JSON.stringify(record, (name, value) => (/^date(Resiliation|Generation)$/.test(name) ? value?.slice(0, 4) : value)));

test("the demo's data is the same as that of the simulated customer", () => {
  for (const [path, record] of Object.entries(demoRecords)) {
    const written = JSON.parse(readFileSync(`assets/demo/${path}.json`, 'utf8'));
    expect(withoutYears(written), `${path}: run npx -c "node tools/demo-data.ts"`).toEqual(withoutYears(record));
  }
});
