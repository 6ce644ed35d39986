import type { Annuity, Contract } from 'app/customer/api/customer-records';
import { paperlessLines } from './paperless-lines';

const contract = (numero: string) => ({ numero }) as Contract;
const annuity = (idRente: string, dematFiliere: 'IARD' | 'RETRAITE', active = true): Annuity => ({ idRente, dematFiliere, active });
const HEALTH = { SANTE: [contract('H')] };

describe('the lines of business for documents without paper', () => {
  it.each([
    [
      'all of them, each with what it covers',
      [{ ...HEALTH, RETRAITE: [contract('R')], IARD: [contract('I')], EPARGNE: [contract('E')], PREVOYANCE: [contract('P')] }, {}],
      [annuity('ended', 'IARD', false), annuity('running', 'IARD'), annuity('A', 'RETRAITE')],
      false,
      { dematIARD: 'I running ended', dematSante: 'H', dematPrevoyanceRetraite: 'P R A', dematFinancier: 'E' },
    ],
    [
      'of ended contracts, only provident and retirement ones',
      [{ RETRAITE: [contract('R')] }, { PREVOYANCE: [contract('old')], ...HEALTH }],
      [],
      false,
      { dematPrevoyanceRetraite: 'R old' },
    ],
    ['annuities alone', [{}, {}], [annuity('A', 'IARD')], false, { dematIARD: 'A' }],
    [
      'an employee, whose health cover is their employer’s',
      [HEALTH, { RETRAITE: [contract('R')] }],
      [],
      true,
      { dematPrevoyanceRetraite: 'R' },
    ],
    ['an employee with nothing but health cover', [HEALTH, {}], [], true, { dematSante: 'H' }],
  ])('%s', (_, [active, inactive], annuities, isDelegated, expected) => {
    const lines = paperlessLines(active, inactive, annuities, isDelegated);
    const covered = lines.map(({ field, contracts, annuities }) => [
      field,
      [...contracts.map(({ numero }) => numero), ...annuities.map(({ idRente }) => idRente)].join(' '),
    ]);
    expect(Object.fromEntries(covered)).toEqual(expected);
  });
});
