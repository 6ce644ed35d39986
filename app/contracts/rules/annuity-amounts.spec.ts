/*
 * Checks the text of a revalued annuity amount and the rule for suspended payments, with one table
 * of cases for each. Each case overrides a few fields of a minimal annuity.
 */
import type { AnnuityDetail } from '../api/retirement-records';
import { isSuspendedAnnuity, revaluedAmount } from './annuity-amounts';

/**
 * Stands in for the translator: it keeps the last part of the key and the first value, and turns
 * special spaces from the currency format into plain ones.
 */
const translate = (key: string, values: Record<string, string>) =>
  `${key.split('.').at(-1)} ${Object.values(values)[0].replace(/\s/g, ' ')}`;

// The yearly 492.04 gives 123.01 over 4 payments and 41.00 over 12. With reduitRente set,
// "Trimestriel" is looked up as a code, is not found and falls back to a single term.
it.each<[Partial<AnnuityDetail>, string | undefined]>([
  [{ libelleCodeFractionnement: 'Trimestriel' }, 'annual 492,04 € quaterly 123,01 €'],
  [{ libelleCodeFractionnement: '01', reduitRente: true }, 'annual 492,04 € monthly 41,00 €'],
  [{ libelleCodeFractionnement: 'Trimestriel', reduitRente: true }, 'singleTerm 492,04 €'],
  [{ libelleCodeFractionnement: 'Annuel' }, 'annual 492,04 €'],
  [{}, 'annual 492,04 €'],
  [{ montantRevalorisation: 0 }, undefined],
])('the amount of an annuity with %o reads "%s"', (detail, expected) => {
  expect(revaluedAmount({ numeroRente: 'R', montantRevalorisation: 492.04, ...detail }, translate)).toBe(expected);
});

// In the last case indGestion is missing, which differs from '0' and is enough to count as
// suspended.
it.each<[Partial<AnnuityDetail>, boolean]>([
  [{ indGestion: '0', codeStatutReglement: '02' }, false],
  [{ indGestion: '0', codeStatutReglement: '04' }, true],
  [{ codeStatutReglement: '02' }, true],
])('an annuity with %o is suspended: %s', (detail, expected) => {
  expect(isSuspendedAnnuity({ numeroRente: 'R', ...detail })).toBe(expected);
});
