/*
 * Plays the partner's part for the garage map: `offer` puts a widget class on the window, `open`
 * renders the component with a substitute document, and the tests send the script's events
 * themselves. Time is simulated, so the set-up delay and the deadline pass at once. What is
 * checked is mostly the loader, the error message and what remains after the component is
 * destroyed.
 */
import { TestBed } from '@angular/core/testing';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { testApp } from 'app/testing/test-app';
import { GarageLocatorComponent } from './garage-locator.component';

const ADDRESS = 'https://garages.example/widget.js';
const FAILED = 'assercar.widget.load.error';

function open(assercarJsUrl = ADDRESS) {
  // A document that contains scripts without loading them.
  const head = document.createElement('template').content;
  // Has just the members that the component uses. `defaultView` is the real window, where `offer`
  // puts the widget.
  const page = { head, defaultView: window, createElement: (name: string) => document.createElement(name) };
  const providers = [{ provide: DocumentRefService, useValue: { document: page } }];
  const app = testApp({ environment: { assercarJsUrl }, providers });
  const fixture = TestBed.createComponent(GarageLocatorComponent);
  fixture.detectChanges();
  // A function, as the element is searched anew at each call: it gives null once the script is
  // removed, or if none was added.
  return { ...app, fixture, script: () => head.querySelector('script') };
}

describe('the map of garages', () => {
  // Has to come before `open`, as the component starts its deadline when it's first rendered.
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => {
    vi.useRealTimers();
    delete window.evermaps;
  });

  function offer(Widget: unknown) {
    window.evermaps = { customer: { assercar: { select: { client: { Widget } } } } } as Window['evermaps'];
  }

  it("waits for the partner's widget, and removes it with the page", () => {
    const destroy = vi.fn();
    const initDisplay = vi.fn();
    offer(
      class {
        /**
         * Calls back at once, while the component is still inside `createWidget`.
         */
        onReady = (callback: () => void) => callback();
        initDisplay = initDisplay;
        destroy = destroy;
      },
    );
    const { fixture, script, isLoading } = open();
    script()!.dispatchEvent(new Event('load'));
    expect(isLoading()).toBe(true);
    vi.advanceTimersByTime(1000);
    expect([initDisplay.mock.calls.length, isLoading()]).toEqual([1, false]);
    fixture.destroy();
    expect([destroy.mock.calls.length, script()]).toEqual([1, null]);
  });

  it('is not created if the page is left before the script is ready', () => {
    const Widget = vi.fn();
    offer(Widget);
    const { fixture, script, isLoading, message } = open();
    script()!.dispatchEvent(new Event('load'));
    fixture.destroy();
    vi.advanceTimersByTime(1000);
    expect([Widget.mock.calls.length, isLoading(), message()]).toEqual([0, false, undefined]);
  });

  it('shows an error if the partner never answers', () => {
    const { isLoading, message } = open();
    // The deadline falls in the last of these 60 seconds. No script event is sent, so nothing else
    // can end the wait.
    vi.advanceTimersByTime(59_000);
    expect(isLoading()).toBe(true);
    vi.advanceTimersByTime(1000);
    expect([isLoading(), message()]).toEqual([false, FAILED]);
  });

  // The last two cases have no event because their address is refused before a script element is
  // created.
  it.each([
    ['does not load', ADDRESS, 'error'],
    ['contains no map', ADDRESS, 'load'],
    ['comes over an unencrypted connection', 'http://garages.example/widget.js', undefined],
    ['has no URL', '', undefined],
  ])('shows an error if the script %s', (_, address, event) => {
    const { script, isLoading, message, fixture } = open(address);
    if (event) script()!.dispatchEvent(new Event(event));
    // Needed for the script without a map, whose failure shows only when the widget is created
    // after the set-up time.
    vi.advanceTimersByTime(1000);
    expect([isLoading(), message()]).toEqual([false, FAILED]);
    fixture.destroy();
    expect(isLoading()).toBe(false);
  });
});
