import { Observable, Subject, of, throwError } from 'rxjs';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { testApp } from 'app/testing/test-app';
import { HealthApiService } from '../api/health-api.service';
import type { ReimbursementsAnswer } from '../api/health-records';
import { formatSocialSecurityNumber, orderRecipients } from '../rules/health-helper';
import { FetchReimbursements } from './health.actions';
import { HealthState } from './health.state';

const payment = (identifiant: string, typeDestinataireRemboursement = 'Assuré') => ({
  identifiant,
  montant: 10,
  dateCreation: '01062024',
  typeDestinataireRemboursement,
});

describe('HealthState', () => {
  const insured = vi.fn<() => Observable<ReimbursementsAnswer>>();
  const professionals = vi.fn<(number: string, from: unknown, to: unknown) => Observable<ReimbursementsAnswer>>();

  function start() {
    const api = { getInsuredReimbursements: insured, getThirdPartyReimbursements: professionals };
    const { store } = testApp({ states: [HealthState], providers: [{ provide: HealthApiService, useValue: api }] });
    return { store, held: (number: string) => store.selectSnapshot(HealthState.reimbursementByContractNumber(number)) };
  }

  beforeEach(() => {
    insured.mockReset().mockReturnValue(of({ reglements: ['1', '2'].map((id) => payment(id)) }));
    professionals.mockReset().mockReturnValue(of({ reglements: [payment('3', 'Tiers')] }));
  });
  afterEach(() => vi.useRealTimers());

  it('asks for two years without gap or overlap, also at the ends of months', () => {
    vi.useFakeTimers({ now: new Date(2024, 7, 31, 12), toFake: ['Date'] });
    start().store.dispatch(new FetchReimbursements('A/1'));
    expect(professionals.mock.calls.map((call) => call.map(String))).toEqual([
      ['A/1', '01/03/2024', '31/08/2024'],
      ['A/1', '01/09/2023', '29/02/2024'],
      ['A/1', '01/03/2023', '31/08/2023'],
      ['A/1', '01/09/2022', '28/02/2023'],
    ]);
  });

  it('shows the last payments to the insured, and asks again only where some are missing', () => {
    const { store, held } = start();
    professionals.mockReturnValueOnce(throwError(() => new Error('Refused')));
    store.dispatch(new FetchReimbursements('B'));
    expect(held('B')).toMatchObject({ isAnyAPICallKO: true, isLoading: false });
    for (const number of ['B', 'B', 'A']) store.dispatch(new FetchReimbursements(number));
    expect(insured).toHaveBeenCalledTimes(3);
    expect(held('B')).toMatchObject({ isAnyAPICallKO: false, isLoading: false });
    const shown = store.selectSnapshot(HealthState.reimbursements);
    expect(shown.map(({ contractNumber, reglements }) => contractNumber + reglements.identifiant)).toEqual(['B1', 'B2', 'A1']);
  });

  it('keeps nothing that arrives after the customer has left', () => {
    const late = new Subject<ReimbursementsAnswer>();
    insured.mockReturnValue(late);
    const { store, held } = start();
    store.dispatch(new FetchReimbursements('A'));
    store.dispatch(new ClearCustomerData());
    late.next({ reglements: [payment('1')] });
    expect(held('A')).toBeUndefined();
  });
});

it('puts the insured first, and groups the digits of a social security number', () => {
  const links = ['ENFANT', 'ASCENDANT', 'ADHERENT', 'CONJOINT'].map((lienFamilial) => ({ identifiantTQR: lienFamilial, lienFamilial }));
  expect(orderRecipients(links).map(({ lienFamilial }) => lienFamilial)).toEqual(['ADHERENT', 'CONJOINT', 'ENFANT', 'ASCENDANT']);
  expect(formatSocialSecurityNumber('285047512345678')).toBe('2 85 04 75 123 456 78');
  expect(formatSocialSecurityNumber('28504751234567')).toBe('28504751234567');
});
