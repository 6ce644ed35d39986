/*
 * Checks that the latest date of a past-only field moves on with the clock once the field is
 * clicked.
 */
import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { testApp } from 'app/testing/test-app';
import { FormFieldComponent } from './form-field.component';

it('a date can be chosen up to today, also if the form stays open over midnight', () => {
  // Fakes only `Date`, so timers keep running. The clock starts two minutes before midnight, local
  // time.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2031-12-31T23:58') });
  testApp();
  const fixture = TestBed.createComponent(FormFieldComponent);
  fixture.componentRef.setInput('field', { kind: 'date', isPast: true, label: 'day', control: new FormControl('') });
  fixture.detectChanges();
  const element = (fixture.nativeElement as HTMLElement).querySelector('lx-input-date')!;
  expect(element.maxDate).toBe('31/12/2031');
  vi.setSystemTime(new Date('2032-01-01T00:03'));
  element.click();
  fixture.detectChanges();
  expect(element.maxDate).toBe('01/01/2032');
  vi.useRealTimers();
});
