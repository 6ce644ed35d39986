/*
 * Sends the list item's `checkEvent` by hand and records which addresses reach the stubbed
 * `window.open`.
 */
import { TestBed } from '@angular/core/testing';
import { WindowService } from 'app/core/device/window.service';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { testApp } from 'app/testing/test-app';
import { ContactRowComponent } from './contact-row.component';

it('calls the phone number when the picture is tapped, else opens the first link, and nothing more when a link is tapped', () => {
  const open = vi.fn();
  testApp({ providers: [{ provide: WindowService, useValue: { window: { open } } }] });
  const fixture = TestBed.createComponent(ContactRowComponent);
  const phone = buildListItemWithUrl('01 99 00 30 10', 'tel:0199003010', true);
  fixture.componentRef.setInput('texts', [buildListItemWithUrl('aide@partner.example', 'mailto:aide@partner.example', true)]);
  // The phone number comes last, behind the mail link, so this shows that a `tel:` link wins over
  // the order.
  fixture.componentRef.setInput('moreTexts', [buildListItemWithUrl('ou au', '', false), phone]);
  fixture.detectChanges();
  const row = (fixture.nativeElement as HTMLElement).querySelector('lx-list-item-4')!;
  // The `item` in the detail marks a tap on a link, which the component leaves alone.
  row.dispatchEvent(new CustomEvent('checkEvent', { detail: { event: new MouseEvent('click'), item: phone, alt: phone.text } }));
  expect(open).not.toHaveBeenCalled();
  const tapPicture = () => row.dispatchEvent(new CustomEvent('checkEvent', { detail: new MouseEvent('click') }));
  tapPicture();
  // Without the phone number, the mail link is the first one left, so the next tap opens it.
  fixture.componentRef.setInput('moreTexts', []);
  tapPicture();
  expect(open.mock.calls.map(([address]) => address)).toEqual(['tel:0199003010', 'mailto:aide@partner.example']);
});
