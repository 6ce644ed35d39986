/*
 * Checks which contracts and annuities end up in which line of business. Each row of the table
 * gives the active and ended contracts, the annuities and the delegation flag, and the result is
 * reduced to one text per field, so that a single comparison covers both the selection and the
 * order within a line.
 */
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import { paperlessLines } from './paperless-lines';

const contract = (numero: string) => ({ numero }) as Contract;
const annuity = (idRente: string, dematFiliere: 'IARD' | 'RETRAITE', active = true): Annuity => ({ idRente, dematFiliere, active });
const HEALTH = { SANTE: [contract('H')] };

describe('the lines of business with paperless documents', () => {
  it.each([
    [
      'all lines, each with its contracts and annuities',
      [{ ...HEALTH, RETRAITE: [contract('R')], IARD: [contract('I')], EPARGNE: [contract('E')], PREVOYANCE: [contract('P')] }, {}],
      [annuity('ended', 'IARD', false), annuity('running', 'IARD'), annuity('A', 'RETRAITE')],
      false,
      { dematIARD: 'I running ended', dematSante: 'H', dematPrevoyanceRetraite: 'P R A', dematFinancier: 'E' },
    ],
    [
      'ended contracts, only for provident insurance and retirement',
      [{ RETRAITE: [contract('R')] }, { PREVOYANCE: [contract('old')], ...HEALTH }],
      [],
      false,
      { dematPrevoyanceRetraite: 'R old' },
    ],
    ['a customer who only has annuities', [{}, {}], [annuity('A', 'IARD')], false, { dematIARD: 'A' }],
    [
      'an employee with health cover from the employer and a retirement contract',
      [HEALTH, { RETRAITE: [contract('R')] }],
      [],
      true,
      { dematPrevoyanceRetraite: 'R' },
    ],
    ['an employee who only has health cover', [HEALTH, {}], [], true, { dematSante: 'H' }],
  ])('have the right contracts and annuities: %s', (_, [active, inactive], annuities, isDelegated, expected) => {
    const lines = paperlessLines(active, inactive, annuities, isDelegated);
    const covered = lines.map(({ field, contracts, annuities }) => [
      field,
      [...contracts.map(({ numero }) => numero), ...annuities.map(({ idRente }) => idRente)].join(' '),
    ]);
    // A line that should have been left out fails the comparison too, but the order of the lines
    // isn't compared.
    expect(Object.fromEntries(covered)).toEqual(expected);
  });
});
