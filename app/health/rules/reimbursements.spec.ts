import { CalendarDate } from 'app/core/formats/calendar-date';
import { filteredReimbursements, remainingAmount, wholePercentage } from './reimbursements';

const payment = (identifiant: string, dateCreation: string, typeDestinataireRemboursement = 'Assuré') => ({
  identifiant,
  montant: 1,
  dateCreation,
  typeDestinataireRemboursement,
});

describe('the list of reimbursements', () => {
  const payments = [
    payment('a', '05032024'),
    payment('b', '10032024', 'Tiers'),
    payment('c', '31122023'),
    payment('d', '10032024'),
    payment('e', '11032024', 'Employeur'),
  ];
  const period = { begin: CalendarDate.read('05032024')!, end: CalendarDate.read('10032024')! };

  it.each([
    ['to the insured', { toInsured: true, toProfessionals: false }, 'dac'],
    ['to both, in the order of one day', { toInsured: true, toProfessionals: true }, 'bdac'],
    ['to nobody', { toInsured: false, toProfessionals: false }, ''],
    ['of a period with both its ends', { toInsured: true, toProfessionals: true, period }, 'bda'],
    ['of a period turned round', { toInsured: true, toProfessionals: true, period: { begin: period.end, end: period.begin } }, ''],
  ])('shows payments %s', (_, filter, shown) => {
    expect(
      filteredReimbursements(payments, filter)
        .map(({ identifiant }) => identifiant)
        .join(''),
    ).toBe(shown);
  });
});

it.each([
  [100, 70, 30, 0, 0, 0],
  [26.5, 18.55, 7.95, 0, 0, 0],
  [100, 33.33, 33.33, 33.33, 0.01, 0],
  [30, 21, 12, 0, -3, -10],
  [0, 0, 0, 0, 0, 0],
])('of a cost of %d, %d, %d and %d are paid: %d is left, %d %', (cost, state, insurer, others, left, percentage) => {
  const care = { montantFraisReels: cost, montantSecuSociale: state, montantPrestationsReglees: insurer, montantAutresOrganismes: others };
  expect([remainingAmount(care), wholePercentage(cost, left)]).toEqual([left, percentage]);
});
