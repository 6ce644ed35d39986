/*
 * Tests the accordion group through real clicks: a small host page renders headers and collapsible
 * paragraphs, and each click travels as an event from the header to the group. The group works
 * through taps asynchronously, so most tests poll with `vi.waitFor` until the reports or the
 * paragraphs reach the expected state. The last one calls the group directly and needs no waiting.
 */
import { Component, signal, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { AccordionCollapseHelper } from './accordion-collapse-helper';
import { AccordionRowComponent } from './accordion-row.component';
import { AccordionDirective, AccordionGroupDirective } from './accordion.directives';

@Component({
  imports: [AccordionDirective, AccordionGroupDirective],
  template: `
    <div eclAccordionGroup [accordionAllowMultipleOpen]="isMultiple()" (listAccordionIdsOpen)="reports.push($event)">
      @for (id of ids(); track id) {
        <button type="button" [eclAccordion]="id" [accordionTrackIdOpen]="id + '.open'" [accordionTrackIdClose]="id + '.close'">
          {{ id }}
        </button>
        <p data-collapsed="true" [id]="id"></p>
      }
    </div>
  `,
})
class Page {
  readonly isMultiple = signal(false);
  readonly ids = signal(['a', 'b', 'c']);
  /**
   * One entry for each handled tap, in order. The group emits a new array each time, so earlier
   * entries keep their content.
   */
  readonly reports: string[][] = [];
}

/**
 * Rows are tracked by their text but get ids from their position, so new payments create new rows
 * with the same ids.
 */
@Component({
  imports: [AccordionGroupDirective, AccordionRowComponent],
  template: `
    <div eclAccordionGroup>
      @for (payment of payments(); track payment) {
        <ecl-accordion-row [blockId]="'payment-' + $index" [title]="payment" />
      }
    </div>
  `,
})
class PaymentsPage {
  readonly payments = signal(['January', 'February']);
  readonly group = viewChild.required(AccordionGroupDirective);
}

const store = { provide: Store, useValue: { dispatch: () => undefined } };

function setUp(isMultiple = false) {
  const sendTrackEvent = vi.fn();
  TestBed.configureTestingModule({ providers: [store, { provide: TrackingService, useValue: { sendTrackEvent } }] });
  const fixture = TestBed.createComponent(Page);
  const page = fixture.componentInstance;
  page.isMultiple.set(isMultiple);
  fixture.detectChanges();
  const host = fixture.nativeElement as HTMLElement;
  document.body.append(host);
  return {
    page,
    fixture,
    tracked: () => sendTrackEvent.mock.calls.map(([key]) => key),
    tap: (id: string) =>
      Array.from(host.querySelectorAll('button'))
        .find(({ textContent }) => textContent?.trim() === id)!
        .click(),
    // Follows the order of the page, not the order of opening.
    open: () => page.ids().filter((id) => !AccordionCollapseHelper.isCollapsed(id)),
  };
}

describe('an accordion group', () => {
  it.each([
    ['one item at a time', false, ['a', 'b', 'b', 'c'], [['a'], ['b'], [], ['c']]],
    ['several items', true, ['a', 'b', 'a'], [['a'], ['a', 'b'], ['b']]],
  ])('opens %s, even after quick taps', async (_, isMultiple, taps, reports) => {
    const { page, tap, open, tracked } = setUp(isMultiple);
    // All clicks happen before the first update runs, as each update starts with a timer. With a,
    // b, b, c, the second tap on b must see it open and close it, which gives the empty report.
    taps.forEach(tap);
    await vi.waitFor(() => expect(page.reports).toEqual(reports));
    expect(open()).toEqual(reports.at(-1));
    // The event is sent before the report is emitted, so it is already there once the reports
    // match.
    expect(tracked().at(-1)).toBe(isMultiple ? 'a.close' : 'c.open');
  });

  it('opens its own item, not that of a page which was left', async () => {
    const { tap, fixture } = setUp();
    const host = fixture.nativeElement as HTMLElement;
    const left = host.cloneNode(true) as HTMLElement;
    left.inert = true;
    // Puts the inert copy first, so each id exists twice and a plain search by id would find the
    // wrong paragraph.
    document.body.append(left, host);
    tap('a');
    await vi.waitFor(() => expect([left, host].map((page) => page.querySelector('p')!.dataset['collapsed'])).toEqual(['true', 'false']));
    left.remove();
  });

  it('still works after an open item has left the page', async () => {
    const { fixture, page, tap, open } = setUp();
    tap('a');
    await vi.waitFor(() => expect(open()).toEqual(['a']));
    // Nothing on this page calls `forget`, so the group still counts a as open and tries to close
    // it when b is tapped.
    page.ids.set(['b', 'c']);
    fixture.detectChanges();
    tap('b');
    await vi.waitFor(() => expect(page.reports.at(-1)).toEqual(['b']));
  });

  it('shows the rows of the next page closed, even if one was open before', () => {
    // Angular reports that all rows are replaced.
    vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    TestBed.configureTestingModule({ providers: [store, { provide: TrackingService, useValue: {} }] });
    const fixture = TestBed.createComponent(PaymentsPage);
    fixture.detectChanges();
    const { group, payments } = fixture.componentInstance;
    group().startOpen('payment-0');
    payments.set(['March', 'April']);
    fixture.detectChanges();
    expect(group().isCollapsed('payment-0')).toBe(true);
  });
});
