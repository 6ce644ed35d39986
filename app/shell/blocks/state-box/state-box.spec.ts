/*
 * Renders the box as loaded, first with data and then without, and reads the same live region
 * before and after the change.
 */
import { TestBed } from '@angular/core/testing';
import { testApp } from 'app/testing/test-app';
import { StateBoxComponent } from './state-box.component';

it('adds the text about missing data to a live region that was there before, or else screen readers miss it', async () => {
  testApp();
  const fixture = TestBed.createComponent(StateBoxComponent);
  fixture.componentRef.setInput('status', 'loaded');
  fixture.componentRef.setInput('emptyText', 'nothing');
  await fixture.whenStable();
  // Looked up once, before the text exists: a region that came only with its text would be null
  // here.
  const region = (fixture.nativeElement as Element).querySelector('[aria-live]')!;
  expect(region.textContent.trim()).toBe('');
  fixture.componentRef.setInput('isEmpty', true);
  await fixture.whenStable();
  expect(region.textContent.trim()).toBe('nothing');
});
