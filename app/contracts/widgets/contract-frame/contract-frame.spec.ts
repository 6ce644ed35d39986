/*
 * Runs the contract frame inside a small host page with real routes and checks which tab is
 * marked, what content is shown and which page views are sent. The host page reads its inputs from
 * signals declared at the top, so a test can change them after the page has opened. A helper
 * resets these signals, opens an address and returns functions that read the menu or choose a tab.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { Routes } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ScreenComponent } from 'app/shell/frames/screen/screen.component';
import { testApp } from 'app/testing/test-app';
import type { ContractTabRow } from '../../rules/contract-tabs';
import { ContractFrameComponent } from './contract-frame.component';

@Component({ template: 'own page' })
class Child {}

/**
 * Shared by all tests here, so `open` has to set each of them again before it creates the page.
 */
const isLoading = signal(false);
const tabs = signal<ContractTabRow[]>([]);
const pageView = signal({ page_name: 'page' });

@Component({
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame #frame [tabs]="tabs()" [isLoading]="isLoading()" [pageView]="pageView()"
    >content of {{ frame.tab() ?? 'the page' }}</ecl-contract-frame
  >`,
})
class Page {
  readonly isLoading = isLoading;
  readonly tabs = tabs;
  readonly pageView = pageView;
}

const row = (namedId: ContractTabRow['namedId'], own: Partial<ContractTabRow> = {}): ContractTabRow => ({
  namedId,
  label: namedId,
  tracking: `tap.${namedId}`,
  pageView: { page_name: namedId },
  ...own,
});

async function open(address: string, rows: ContractTabRow[]) {
  isLoading.set(false);
  pageView.set({ page_name: 'page' });
  tabs.set(rows);
  // Leaves out the screen, which contains the menus and the footer.
  TestBed.overrideComponent(ContractFrameComponent, { remove: { imports: [ScreenComponent] } });
  const children: Routes = ['detail', 'funds', 'documents'].map((path) => ({ path, component: Child }));
  // Stands for a page whose code can't be loaded: the navigation fails and no component is
  // activated.
  children.push({ path: 'missing', loadComponent: () => Promise.reject(new Error()) });
  const { router, sendTrackEvent } = testApp({ routes: [{ path: ':number', component: Page, children }] });
  const harness = await RouterTestingHarness.create(address);
  const page = harness.routeNativeElement!;
  const menu = () => page.querySelector<HTMLLxHorizontalTabMenuElement>('lx-horizontal-tab-menu')!;
  await harness.fixture.whenStable();
  return {
    page,
    router,
    sendTrackEvent,
    stable: () => harness.fixture.whenStable(),
    // Puts the active tab in brackets, such as `['[contract]', 'documents']`.
    tabs: () => menu().tabs.map(({ label, active }) => (active ? `[${label}]` : label)),
    // Names of all page views since the page was opened, in order; earlier ones stay in the list.
    views: () => vi.mocked(TestBed.inject(TrackingService).sendTrackRouteForData).mock.calls.map(([{ page_name }]) => page_name),
    async choose(id: number) {
      // The id is the position among the visible tabs: with `funds` hidden, 1 means `documents`.
      menu().dispatchEvent(new CustomEvent('onClick', { detail: { id } }));
      await harness.fixture.whenStable();
    },
  };
}

describe('the frame of contract pages', () => {
  const routed = [
    row('contract', { route: 'detail' }),
    row('funds', { route: 'funds', hidden: true }),
    row('documents', { route: 'documents' }),
  ];

  it('opens the child page of a tab, even if the number contains a slash', async () => {
    const { page, router, tabs, views, choose, sendTrackEvent } = await open('/12%2FA%203/detail', routed);
    expect([tabs(), views()]).toEqual([
      ['[contract]', 'documents'],
      ['page', 'contract'],
    ]);
    await choose(1);
    expect(router.url).toBe('/12%2FA%203/documents');
    expect([tabs(), views()]).toEqual([
      ['contract', '[documents]'],
      ['page', 'contract', 'documents'],
    ]);
    expect(sendTrackEvent).toHaveBeenCalledWith('tap.documents', undefined);
    expect(page.textContent).toContain('own page');
  });

  it('marks the visible tab, also after another one has failed to open', async () => {
    const { tabs, choose } = await open('/12/documents', [...routed, row('operations', { route: 'missing' })]);
    await choose(2);
    // The mark follows the route that was last activated, not the click, so it has to be on
    // `documents` once the failed navigation is over.
    await vi.waitFor(() => expect(tabs()).toEqual(['contract', '[documents]', 'operations']));
  });

  it('marks no tab if the one of the open page is hidden', async () => {
    const { page, tabs } = await open('/12/funds', routed);
    // The open tab is still `funds`, but it's missing from the menu, and no other tab takes over
    // its mark.
    expect(tabs()).toEqual(['contract', 'documents']);
    expect(page.textContent).toContain('own page');
  });

  it('sends the page view of the visible tab again only if the data in the tab change', async () => {
    const { views, stable } = await open('/12/detail', routed);
    // Copies are new objects with the same `namedId` and `record`, so nothing is sent. The next
    // change sets `record`, which sends 'contract' a second time.
    tabs.set(routed.map((tab) => ({ ...tab })));
    await stable();
    tabs.set(routed.map((tab) => ({ ...tab, record: 'new' })));
    await stable();
    expect(views()).toEqual(['page', 'contract', 'contract']);
  });

  it('tells the page which tab is chosen if tabs have no pages, and sends the page view of a tab only once it is chosen', async () => {
    const { page, views, choose, stable } = await open('/12', [row('contract'), row('documents')]);
    // The first tab is marked by default, but `tab` is still undefined until a choice is made,
    // hence the fallback text. For the same reason 'contract' is missing from the views until it's
    // chosen at the end.
    expect(page.textContent).toContain('content of the page');
    await choose(1);
    expect(page.textContent).toContain('content of documents');
    pageView.set({ page_name: 'changed page' });
    await stable();
    await choose(0);
    expect(views()).toEqual(['page', 'documents', 'changed page', 'contract']);
    // Without routes, the placeholder replaces the page's own content as well as the tabs.
    isLoading.set(true);
    await stable();
    expect(page.textContent).not.toContain('content of');
  });
});
