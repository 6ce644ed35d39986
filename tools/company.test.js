/*
 * Checks the replacement of invented company details on short strings, so no file of the app is
 * changed. Most tests share the small table `details`; one reads the real list instead, so it can
 * fail because of an edit to company.json alone. Importing company.js starts no replacement, as
 * that happens only when it is the script being run.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mixedUp, readDetails, withYours, withoutEntry } from './company.js';

/**
 * Contact starts with the value of Site and has no new value, so it must stay whole while Site
 * changes.
 */
const details = {
  Assistance: { shown: '01 99 00 30 30', yours: '02 11 22 33 44' },
  Siège: { shown: "12 rue de l'Arche, 00000 Villeneuve-l'Exemple", yours: '3 quai Neuf, 44000 Nantes' },
  Société: { shown: 'Orvantis Assistance', yours: 'Secours Atlantique' },
  Courriel: { shown: 'aide@orvantis.example', yours: 'aide@assureur.fr' },
  Site: { shown: 'https://partenaire.example', yours: 'https://partenaire.fr' },
  Contact: { shown: 'https://partenaire.example/contact', yours: '' },
  Déclaration: { shown: '01 99 00 20 20', yours: '3240' },
  Registre: { shown: '000 000 001', yours: '505 777 015' },
  Application: { shown: '0000000002', yours: '1234567890' },
};

// The separator found in the text is put into the new number: "01.99.00.30.30" gives
// "02.11.22.33.44". A line break becomes a space. Digits inside a longer number don't match, nor
// does "00 00 00 00 02", as Application is listed without spaces.
test('a value is replaced in every notation, and keeps its notation', () => {
  const cases = [
    ['01 99 00 30 30', '02 11 22 33 44'],
    ['01\u00a099\u00a000\u00a030\u00a030', '02\u00a011\u00a022\u00a033\u00a044'],
    ['01&nbsp;99&nbsp;00&nbsp;30&nbsp;30', '02&nbsp;11&nbsp;22&nbsp;33&nbsp;44'],
    ['01.99.00.30.30', '02.11.22.33.44'],
    ['tel:0199003030', 'tel:0211223344'],
    ['+33 1 99 00 30 30', '+33 2 11 22 33 44'],
    ['tel:+33199003030', 'tel:+33211223344'],
    ['Appelez le 0199002020', 'Appelez le 3240'],
    ["12 rue de l’Arche, 00000\n  Villeneuve-l'Exemple", '3 quai Neuf, 44000 Nantes'],
    ["les services d'Orvantis Assistance", 'les services de Secours Atlantique'],
    ['aide&#64;orvantis.example', 'aide&#64;assureur.fr'],
    ['mailto:aide@orvantis.example?subject=', 'mailto:aide@assureur.fr?subject='],
    ['https://partenaire.example/offres', 'https://partenaire.fr/offres'],
    ['https://partenaire.example/contact', 'https://partenaire.example/contact'],
    ['901990030301', '901990030301'],
    ['sous le numéro 000\u00a0000\u00a0001', 'sous le numéro 505\u00a0777\u00a0015'],
    ['app-id=0000000002', 'app-id=1234567890'],
    ["minLength('00 00 00 00 02'.length)", "minLength('00 00 00 00 02'.length)"],
  ];
  for (const [text, expected] of cases) assert.equal(withYours(text, details).changed, expected);
});

// Such a value would also match masks like "00 00 00 00 00", and replacing it would change the
// form field.
test('no made-up value could be the mask of a form field', () => {
  const values = Object.values(readDetails()).map(({ shown }) => shown);
  assert.deepEqual(
    values.filter((value) => /^[0 ]+$/.test(value)),
    [],
  );
});

test('values that look made up and have no entry are reported', () => {
  const text = `Appelez le 01.99.00.30.30 ou le +33 5 36 49 00 00, écrivez à info@orvantis.example,
    SIREN 000 000 009, au plus 10 000 000 €, color: #000000, mask '00 00 00 00 00', optional '[00000]', updateMobile.example, https://partenaire.example`;
  // Known values are blanked out first, so the first phone number and the last address aren't
  // reported. Zeros after a digit, "#" or "[" don't count.
  const found = withoutEntry(text, details).map(({ value }) => value.trim());
  assert.deepEqual(found, ['+33 5 36 49 00 00', 'info@orvantis.example', '000 000 009', '00 00 00 00 00']);
});

test('entries with the same value can only change together', () => {
  const car = { shown: '01 99 00 30 30', yours: '3240' };
  // Auto would become 3240 while Habitation keeps 0199003030, so both are named. Santé shares only
  // Auto's new value, which is no conflict.
  assert.deepEqual(mixedUp({ Auto: car, Habitation: { shown: '0199003030', yours: '' }, Santé: { shown: '3240', yours: '' } }), [
    'Auto',
    'Habitation',
  ]);
  assert.deepEqual(mixedUp({ Auto: { ...car, yours: '02 11 22 33 44' }, Habitation: { ...car, yours: '0211223344' } }), []);
});
