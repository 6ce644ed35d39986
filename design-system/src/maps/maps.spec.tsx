/*
 * Checks the map components against a fake map service that records its calls. Each test starts
 * with a fresh fake and reads its `calls` and `maps` to see what a component asked for. Some tests
 * replace a method of the fake, or take the service away, to reach late answers, missing addresses
 * and pages without maps.
 */
import { beforeEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { fakeMaps } from './fake-maps.js';
import '../inputs/lx-link-with-icon/lx-link-with-icon';
import './lx-location-panel/lx-location-panel';
import './lx-map-detail/lx-map-detail';
import './lx-marker-popover/lx-marker-popover';
import './lx-marker/lx-marker';
import './lx-nearby-medical-facilities/lx-nearby-medical-facilities';
import './lx-trip-map/lx-trip-map';

const paris = { lat: 48.85, lng: 2.35 };
const lyon = { lat: 45.76, lng: 4.84 };
const currentPosition = { latitude: paris.lat, longitude: paris.lng };

let maps: ReturnType<typeof fakeMaps>;
/**
 * Returns the arguments of the recorded calls with one name, in order and without the name: a
 * record `['setZoom', 14]` gives `[[14]]`.
 */
const callsOf = (name: string) => maps.calls.filter(([call]: unknown[]) => call === name).map(([, ...values]: unknown[]) => values);

beforeEach(() => {
  // Components look the service up globally, so the new fake has to be in place before `render`.
  // `maps` keeps the same object for the checks.
  globalThis.lxMaps = maps = fakeMaps() as never;
});

describe('a tap on a place', () => {
  const box = { text: 'Agence', textLink: 'Voir' };
  it.each([
    ['lx-marker', {}, '.label', ['markerClicked']],
    ['lx-marker', { ...box, tooltipMarker: true }, 'lx-link-with-icon', ['linkChecked', 'markerClicked']],
    ['lx-marker-popover', {}, '.icon', ['iconClick']],
    ['lx-marker-popover', { ...box, isTooltipMarker: true }, '.link', ['iconClick']],
    ['lx-location-panel', { address: 'Rue', iconLeft: 'a' }, '.icon', ['iconClicked']],
    ['lx-location-panel', { address: 'Rue' }, '.address', ['checkEvent']],
    ['lx-location-panel', { textLink: 'Voir', iconLink: 'a' }, 'lx-link-with-icon', ['checkEvent']],
    ['lx-nearby-medical-facilities', { title: 'Hôpital' }, 'button', ['selectedIcon']],
  ])('sends the right events from %s with %o, at "%s"', async (Element, props, part, expected) => {
    const { root } = await render(<Element {...props} />);
    const sent: string[] = [];
    for (const name of ['markerClicked', 'linkChecked', 'iconClick', 'iconClicked', 'checkEvent', 'selectedIcon']) {
      root.addEventListener(name, () => sent.push(name));
    }
    const found = root.shadowRoot!.querySelector<HTMLElement>(part)!;
    // A nested component such as `lx-link-with-icon` keeps its button in its own shadow root; a
    // plain element has none and is clicked itself.
    (found.shadowRoot?.querySelector<HTMLElement>('button') ?? found).click();
    // The order counts: the link of a tooltip marker sends `linkChecked` before `markerClicked`.
    // An extra event from the list above fails as well.
    expect(sent).toEqual(expected);
  });
});

describe('the maps', () => {
  it.each([
    ['lx-map-detail', { showMyMarker: true, currentPosition }],
    ['lx-location-panel', paris],
    ['lx-trip-map', { tripMapItems: [{ ...currentPosition, status: 'd' }] }],
  ])('%s releases its map when it is removed from the page, and works without a map service', async (Element, props) => {
    const { root } = await render(<Element {...props} />);
    // Exactly one map was created, centred on the position given; for the trip this is its first
    // point.
    expect(callsOf('create').map(([centre]) => centre)).toEqual([paris]);
    const place = root.parentElement!;
    // Appending an element that is already in the page disconnects and reconnects it at once. Its
    // map must survive such a move, even after the pending microtasks.
    place.append(root);
    await Promise.resolve();
    expect(callsOf('end').length).toBe(0);
    // After a lasting removal the count must be exactly one: zero would leave the map alive, two
    // would mean it was released twice.
    root.remove();
    await Promise.resolve();
    expect(callsOf('end').length).toBe(1);
    globalThis.lxMaps = undefined;
    // A component's failure can end up in the console without rejecting `render`, so the console
    // is watched too.
    const failed = vi.spyOn(console, 'error');
    await render(<Element {...props} />);
    expect(failed).not.toHaveBeenCalled();
  });
});

describe('lx-map-detail', () => {
  it('shows its markers, and reports which one was tapped', async () => {
    // Only the first marker is tappable, so the clicks on both images below must give one event,
    // with index 0.
    const arrayOfMarker = [{ ...paris, tappable: true }, lyon];
    const { root, spyOnEvent, setProps } = await render(<lx-map-detail enableMultiMarker arrayOfMarker={arrayOfMarker} />);
    const taps = spyOnEvent('emitMarkerPosition');
    const markers = () => maps.maps[0].field.querySelectorAll('img');
    // Each list holds the arguments of the calls with that name: one `fit` with both points, one
    // `setZoom` with 14 and one `jumpTo` with 0, 0, although the test passes neither a zoom nor a
    // position.
    expect([callsOf('fit'), callsOf('setZoom'), callsOf('jumpTo')]).toEqual([[[[paris, lyon]]], [[14]], [[{ lat: 0, lng: 0 }]]]);
    for (const marker of markers()) marker.click();
    expect(taps.events.map(({ detail }) => detail)).toEqual([{ element: arrayOfMarker[0], index: 0 }]);
    await setProps({ arrayOfMarker: [lyon] });
    // New markers replace the old ones without moving the map again: the one `jumpTo` is still
    // that of the start.
    expect([markers().length, callsOf('jumpTo').length]).toEqual([1, 1]);
    await setProps({ enableMultiMarker: false });
    expect(markers().length).toBe(0);
    await setProps({ enableMultiMarker: true });
    await setProps({ arrayOfMarker: [paris] });
    expect([markers().length, callsOf('jumpTo').length]).toEqual([1, 1]);
    expect(root).toBeDefined();
  });

  it('offers a new search when the map has left the searched area', async () => {
    const { root, spyOnEvent, waitForChanges } = await render(<lx-map-detail enableSearchMore mapZoom={14} />);
    const searches = spyOnEvent('centerChangedSearchMore');
    // The test plays the map's part: `moveTo` places the centre, then `onZoom` or `onCentre` is
    // called to tell the component.
    const [{ onZoom, onCentre, moveTo }] = maps.maps;
    const offer = () => root.shadowRoot!.querySelector('lx-primary-button');
    moveTo(paris);
    onZoom();
    await waitForChanges();
    offer()!.dispatchEvent(new CustomEvent('buttonClicked'));
    await waitForChanges();
    // Accepting the offer removes it and reports the centre with its radius. The steps below are
    // measured against this search.
    expect([offer(), searches.lastEvent!.detail]).toEqual([null, { ...paris, radius: 1300, test: '' }]);
    // 0.01 degrees of latitude are about 1.1 km, which still counts as the searched area. Lyon,
    // hundreds of kilometres away, doesn't.
    moveTo({ ...paris, lat: paris.lat + 0.01 });
    onCentre();
    await waitForChanges();
    expect(offer()).toBeNull();
    moveTo(lyon);
    onCentre();
    await waitForChanges();
    expect(offer()).not.toBeNull();
  });

  it('suggests addresses for the latest text only', async () => {
    // Collects the resolver of each request, so that the test decides which answer arrives first.
    const answers: ((found: object[]) => void)[] = [];
    maps.predict = (() => new Promise((answer) => answers.push(answer))) as never;
    const { root, spyOnEvent, waitForChanges } = await render(<lx-map-detail />);
    const chosen = spyOnEvent('searchedAddress');
    const search = root.shadowRoot!.querySelector('lx-search-bar')!;
    for (const detail of ['Ly', 'Lyon']) search.dispatchEvent(new CustomEvent('textUpdate', { detail }));
    answers[1]([{ description: 'Lyon' }]);
    await waitForChanges();
    // The answer for `Ly` arrives after that for `Lyon`. It must be dropped, or the list would
    // show `Lys` for a text that is no longer in the field.
    answers[0]([{ description: 'Lys' }]);
    await waitForChanges();
    const rows = Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>('li button'));
    expect(rows.map(({ textContent }) => textContent)).toEqual(['Lyon']);
    rows[0].click();
    expect(chosen.lastEvent!.detail).toEqual({ description: 'Lyon' });
  });

  it('returns the address of a place, and rejects if there is none', async () => {
    const { root } = await render<HTMLLxMapDetailElement>(<lx-map-detail />);
    expect(await root.getCurrentAddress(paris)).toEqual({ address: '1 rue de la Paix, Paris', completeAddress: ['Paris'] });
    // Replaced after the first lookup, so the same element meets both outcomes.
    maps.addressesAt = async () => [];
    await expect(root.getCurrentAddress(paris)).rejects.toBe('');
  });
});
