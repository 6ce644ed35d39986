/*
 * Tests the order of claim files, the figures shown for a payment under each guarantee, and the
 * condition for a receipt. A stub stands in for the translator, so the expected texts show which
 * form of amount was chosen.
 */
import { hasReceipt, orderedFiles, paymentLines } from './provident-lines';

it('sorts files by guarantee, unknown ones first, and otherwise keeps the order of the back end', () => {
  const families = ['Décès', 'Invalidité', 'Incapacité', 'Hospitalisation', 'Décès'];
  // The id is the position in the list. The ranks here are 2, 0, 1, -1 and 2, which gives "31204".
  const files = families.map((familleDeGarantie, at) => ({ numeroDossier: `${at}`, familleDeGarantie }));
  expect(
    orderedFiles(files)
      .map(({ numeroDossier }) => numeroDossier)
      .join(''),
  ).toBe('31204');
});

describe('the figures of a payment', () => {
  // The period has a beginning but no end, so its line shows "-".
  const sent = {
    montantBrut: '42000,00',
    montantDeBase: '22,38',
    montantSS: '36,16',
    montantNet: '27600,00',
    periodeReferenceDebut: '01/01/2025',
  };
  const shown = (familleDeGarantie: string) => {
    // Keeps the last part of the key and the values: "monthly 22,38".
    const { benefit, basis } = paymentLines({ ...sent, familleDeGarantie }, (key, values = {}) =>
      [key.split('.').at(-1), ...Object.values(values)].join(' '),
    );
    return [...benefit, ...basis].map(({ value }) => value);
  };

  it.each([
    ['Invalidité', ['-', 'monthly 22,38', 'yearly 27600,00', '-', '-', 'monthly 36,16']],
    ['Incapacité', ['-', 'daily 22,38', 'yearly 27600,00', '-', '-', 'daily 36,16']],
    ['Décès', ['yearly 42000,00', '-', '-']],
  ])('are shown for %s', (family, values) => expect(shown(family)).toEqual(values));

  it.each([
    ['-', false],
    [undefined, false],
    ['D40210', true],
  ])('come with a receipt only if the payment has a code: %s', (codeReglementDetail, has) =>
    expect(hasReceipt({ codeReglementDetail })).toBe(has),
  );
});
