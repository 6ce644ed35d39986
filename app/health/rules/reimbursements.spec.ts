/*
 * Checks which payments the list shows and in what order, then how the unpaid rest of a cost and
 * its percentage are calculated.
 */
import { CalendarDate } from 'app/core/formats/calendar-date';
import { filteredReimbursements, remainingAmount, wholePercentage } from './reimbursements';

/**
 * Dates are texts of day, month and year without separators, so 05032024 is 5 March 2024.
 */
const payment = (identifiant: string, dateCreation: string, typeDestinataireRemboursement = 'Assuré') => ({
  identifiant,
  montant: 1,
  dateCreation,
  typeDestinataireRemboursement,
});

describe('the list of reimbursements', () => {
  // Payments b and d share a day to test that ties keep their order, and e has a recipient that
  // neither option selects.
  const payments = [
    payment('a', '05032024'),
    payment('b', '10032024', 'Tiers'),
    payment('c', '31122023'),
    payment('d', '10032024'),
    payment('e', '11032024', 'Employeur'),
  ];
  const period = { begin: CalendarDate.read('05032024')!, end: CalendarDate.read('10032024')! };

  // The last column joins the expected identifiers, newest first. Payment c comes last although
  // its text starts with 31, so the order must follow the dates and not the texts.
  it.each([
    ['those to the insured', { toInsured: true, toProfessionals: false }, 'dac'],
    [
      'those to the insured and to professionals, with those of one day in the given order',
      { toInsured: true, toProfessionals: true },
      'bdac',
    ],
    ['none if no recipient is selected', { toInsured: false, toProfessionals: false }, ''],
    ['those of a period, including its first and last day', { toInsured: true, toProfessionals: true, period }, 'bda'],
    [
      'none if the period ends before it begins',
      { toInsured: true, toProfessionals: true, period: { begin: period.end, end: period.begin } },
      '',
    ],
  ])('shows the right payments: %s', (_, filter, shown) => {
    expect(
      filteredReimbursements(payments, filter)
        .map(({ identifiant }) => identifiant)
        .join(''),
    ).toBe(shown);
  });
});

// The rest can be negative: 30 - 21 - 12 is -3, or -10 % of 30. A cost of 0 must give 0 %, not a
// division by zero. The decimal amounts need rounding, as binary fractions can leave a tiny
// remainder.
it.each([
  [100, 70, 30, 0, 0, 0],
  [26.5, 18.55, 7.95, 0, 0, 0],
  [100, 33.33, 33.33, 33.33, 0.01, 0],
  [30, 21, 12, 0, -3, -10],
  [0, 0, 0, 0, 0, 0],
])('for a cost of %d and payments of %d, %d and %d, the rest is %d, or %d %', (cost, state, insurer, others, left, percentage) => {
  const care = { montantFraisReels: cost, montantSecuSociale: state, montantPrestationsReglees: insurer, montantAutresOrganismes: others };
  // The percentage is calculated from the expected rest, so an error in remainingAmount() doesn't
  // affect it.
  expect([remainingAmount(care), wholePercentage(cost, left)]).toEqual([left, percentage]);
});
