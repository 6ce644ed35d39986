/*
 * Checks the text, phone, address, date and URL helpers with tables of inputs and expected
 * results. The form validators are called directly with a `FormControl`, without a form around
 * them. No clock is faked here: the weekend and limit cases bring their own dates, and only the
 * last table depends on the real current time.
 */
import { FormControl } from '@angular/forms';
import { apiUrl } from '../http/api-url';
import { getAddressDisplayValue } from './address-helper';
import {
  dateNotAfterMaxDateValidator,
  isExistingDate,
  isMoreRecentThan,
  isWeekend,
  minDateValidator,
  parseAndFormatDate,
} from './date-utils';
import * as StringUtils from './string-utils';

describe('formats', () => {
  // A row holds a title, the computed value and the expected one. The helpers run while the table
  // is built, before the tests start, so one that throws stops the whole group instead of failing
  // a single row. `toBe` compares by identity, so the values must be primitives. In the last row,
  // ".." becomes "%252E%252E", which URL parsing doesn't resolve as a parent folder: "/b/x/x/c"
  // still splits into five parts, the first one empty.
  it.each<[string, unknown, unknown]>([
    ['capitalize', StringUtils.capitalize(' JEAN-PAUL  dupont '), 'Jean-paul  Dupont'],
    ['the name of a method with hyphens', StringUtils.hyphenate('getWZTransactions'), 'get-w-z-transactions'],
    ['the name of a service with hyphens', StringUtils.hyphenate('ContractDetailsApiService'), 'contract-details-api-service'],
    ['a phone number', StringUtils.formatPhoneNumber(' 0199001234 '), '01 99 00 12 34'],
    ['a phone number with a country code', StringUtils.formatPhoneNumber('+33 199001234'), '+33 199001234'],
    ['no phone number', StringUtils.formatPhoneNumber(undefined), undefined],
    ['a choice in other capitals', StringUtils.findChoice(['Oui', 'Non'], 'OUI'), 'Oui'],
    ['a choice beside one in other capitals', StringUtils.findChoice(['M', 'm'], 'm'), 'm'],
    ['an IBAN', StringUtils.formatIban('FR7612345678901234567890123'), 'FR76 1234 5678 9012 3456 7890123'],
    ['an IBAN that is already in groups', StringUtils.formatIban('DE89 3704 0044 0532 0130 00'), 'DE89 3704 0044 0532 0130 00'],
    ['a social security number', StringUtils.formatSocialSecurityNumber('184127645108946'), '1 84 12 76 451 089 46'],
    ['a social security number that is too short', StringUtils.formatSocialSecurityNumber('1841276451089'), '1841276451089'],
    ['a normalised address', StringUtils.getAddressNormalized("12, allée de l'Épée , 69003 Lyon"), '12 ALLEE DE L EPEE 69003 LYON'],
    [
      'an address with a curved apostrophe and a ligature',
      StringUtils.getAddressNormalized('12 rue de l’Épée-du-Sacré-Cœur'),
      '12 RUE DE L EPEE-DU-SACRE-COEUR',
    ],
    [
      'an address on one line',
      StringUtils.getSingleLineAddress({ adresseData: '1 rue A', codePostal: '75000', ville: 'B' }),
      '1 rue A, 75000 B',
    ],
    ['a customer address', getAddressDisplayValue({ codePostal: '75000', localite: 'B' }), '75000 B'],
    ['a missing customer address', getAddressDisplayValue({}), '-'],
    ['the last segment of a path', StringUtils.getLastChildFromRouteUrl('/sante/etape-1'), 'etape-1'],
    ['a date', parseAndFormatDate('01022024', 'DDMMYYYY', 'DD/MM/YYYY'), '01/02/2024'],
    [
      'a URL with encoded values',
      apiUrl('https://a', '/{n}/{{n}}/{_n}/{/n}', { n: 'A/1 2/3' }),
      'https://a/A%2F1%202%2F3/A%252F1%25202%252F3/A_1%202/3/A/1%202/3',
    ],
    ['a URL that stays below its path', new URL(apiUrl('https://a/b', '/{n}/{{n}}/c', { n: '..' })).pathname.split('/').length, 5],
  ])('%s', (_, is, shouldBe) => expect(is).toBe(shouldBe));

  // Everything but digits and "+" is removed before matching, so "+33 (0)6 39 98 12 04" is matched
  // as "+330639981204": prefix 33, an optional zero, then nine digits. Two numbers in one text run
  // together to 20 digits and fit no form.
  it.each<[string | null, string]>([
    ['06 39 98 12 04', '0639981204'],
    ['06.39.98.12.04', '0639981204'],
    ['639981204', '0639981204'],
    ['+33639981204', '0639981204'],
    ['+33 (0)6 39 98 12 04', '0639981204'],
    ['0033639981204', '0639981204'],
    ['+262 692 12 34 56', '0692123456'],
    ['+32 470 12 34 56', ''],
    ['0639981204 / 0199001234', ''],
    ['0000000000', ''],
    ['   ', ''],
    [null, ''],
  ])('fills the stored phone number %j into a form as %j', (stored, typed) => expect(StringUtils.phoneAtHome(stored)).toBe(typed));

  // Digits at even positions, counted from 0, are doubled, less 9 if above 9. The first number
  // adds up to 24 + 26 = 50, a multiple of 10; ending in 5 it gives 51. Zeros add up to 0, which
  // needs its own refusal.
  it.each([
    ['73282932000074', true],
    ['73282932000075', false],
    ['00000000000000', false],
    ['7328293200007A', false],
  ])('checks the SIRET %s: %s', (text, isValid) => expect(StringUtils.isSiretValid(text)).toBe(isValid));

  it('recognises a weekend with and without Saturday', () => {
    const [saturday, sunday, monday] = [19, 20, 21].map((day) => new Date(2026, 11, day));
    expect([saturday, sunday, monday].map((date) => isWeekend({ date }))).toEqual([true, true, false]);
    expect(isWeekend({ date: saturday, isSaturdayIncluded: false })).toBe(false);
  });

  // `null` means no error. Texts that can't be read as a date, such as 31 February, pass here even
  // with a later year, because this validator judges only the order of real dates.
  it.each([
    ['22/12/2026', null],
    ['23/12/2026', { future: true }],
    ['31/02/2030', null],
    ['1/1/2030', null],
    ['', null],
    [null, null],
  ])('checks that a date is not after 22/12/2026: %s', (value, errors) => {
    // The limit is at 8:00, but only its day counts, so 22/12/2026 itself is accepted.
    const validate = dateNotAfterMaxDateValidator(new Date(2026, 11, 22, 8), 'future');
    expect(validate(new FormControl(value))).toEqual(errors);
  });

  it('accepts only existing dates with a plausible year', () => {
    // "00/00/2025" fits the pattern and fails only because no such day exists; "01/07/0202" is
    // refused by its first digit.
    const typed = ['29/02/2024', '29/02/2025', '31/02/2025', '00/00/2025', '1/5/2025', '01/07/25', '12/05/1890', '01/07/0202'];
    expect(typed.filter(isExistingDate)).toEqual(['29/02/2024', '12/05/1890']);
  });

  it('refuses a date before the first allowed one, whatever the time', () => {
    // The limit is one minute before midnight; if its time counted, 22/12/2026 would be refused.
    const validate = minDateValidator(new Date(2026, 11, 22, 23, 59));
    const errors = ['21/12/2026', '22/12/2026', ''].map((value) => validate(new FormControl(value)));
    expect(errors).toEqual([{ dateLessThanMinDate: true }, null, null]);
  });

  it('converts a date from one format to another', () => {
    expect(parseAndFormatDate('24122026', 'DDMMYYYY', 'YYYY-MM-DD')).toBe('2026-12-24');
  });

  // A month back is 28 to 31 days, so 20 and 40 days stay clear of the limit on whatever day the
  // tests run. -1 is tomorrow: a future date counts as recent.
  it.each([
    [20, true],
    [40, false],
    [-1, true],
  ])('recognises whether %d days ago lies within the last month: %s', (days, isRecent) => {
    expect(isMoreRecentThan(new Date(Date.now() - days * 86_400_000), 1, 'month')).toBe(isRecent);
  });
});
