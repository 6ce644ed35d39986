/*
 * Checks the rules between the answers of two certificate forms: the dates of a stay, which limit
 * each other, and the switch between a single name and children's names. The tests drive the real
 * form group through its controls and compare errors, values and rows.
 */
import { ModalRPA } from 'app/contracts/rules/certificate-requests';
import { certificateForm } from './certificate-form';

/**
 * Returns the key itself, so no translations need loading.
 */
const translate = (key: string) => key;

describe('the form of a certificate', () => {
  // Months count from 0, so today is 10 June 2025. Only `Date` is faked; timers keep running
  // normally.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2025, 5, 10, 12), toFake: ['Date'] }));
  afterEach(() => vi.useRealTimers());

  // The third and fourth rows mark the limit: 1 July plus 90 days is 29 September, which still
  // passes. In the last two rows the start can't be read, so it sets no limit for the end.
  it.each([
    ['10/06/2025', '10/06/2025', undefined, undefined],
    ['09/06/2025', '10/06/2025', 'dateLessThanMinDate', undefined],
    ['01/07/2025', '29/09/2025', undefined, undefined],
    ['01/07/2025', '30/09/2025', undefined, 'dateGreaterThanMaxDate'],
    ['01/07/2025', '30/06/2025', 'dateGreaterThanMaxDate', 'dateLessThanMinDate'],
    ['31/06/2025', '30/09/2025', 'pattern', undefined],
    ['', '30/09/2026', 'required', undefined],
  ])('checks the dates of a stay from %j to %j: %s, %s', (start, end, wrongStart, wrongEnd) => {
    // Either date may be filled in first, and the errors must come out the same.
    for (const order of [
      ['startDate', 'endDate'],
      ['endDate', 'startDate'],
    ]) {
      const { group } = certificateForm(ModalRPA.VOYAGE_VILLEGIATURE, translate);
      for (const name of order) group.get(name)!.setValue(name === 'startDate' ? start : end);
      const errors = ['startDate', 'endDate'].map((name) => Object.keys(group.get(name)!.errors ?? {})[0]);
      expect(errors).toEqual([wrongStart, wrongEnd]);
    }
  });

  it('asks for the names of children or for a single name, depending on the person concerned', () => {
    const { group, rows } = certificateForm(ModalRPA.ATTESTATION_RC, translate);
    group.patchValue({ involvedPerson: 'Moi', name: 'Aubertin', surname: 'Lou' });
    // Both answers need a single name, so the name already typed stays.
    group.patchValue({ involvedPerson: 'Un tiers' });
    expect(group.value).toEqual({ involvedPerson: 'Un tiers', name: 'Aubertin', surname: 'Lou' });
    group.patchValue({ involvedPerson: 'Mon enfant' });
    // Four rows are the person and three children; the first child is still required.
    expect([rows().length, group.valid]).toEqual([4, false]);
    group.patchValue({ children: ['Aubertin Léo'] });
    expect([group.value, group.valid]).toEqual([{ involvedPerson: 'Mon enfant', children: ['Aubertin Léo', '', ''] }, true]);
    group.patchValue({ involvedPerson: 'Moi' });
    expect(group.value).toEqual({ involvedPerson: 'Moi', name: '', surname: '' });
  });
});
