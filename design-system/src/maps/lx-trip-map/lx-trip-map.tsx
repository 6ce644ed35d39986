/*
 * Draws a trip on a fixed map: the points form one line, and those with a known status also get a
 * marker. The first load, a return to the page and a new `tripMapItems` lead to `createPath`,
 * which ends the current map and builds another from scratch. It needs the rendered div, so
 * nothing is drawn before the first render.
 */
import { Component, Element, Prop, Watch, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { whenGone } from '../../shared/lifecycle';
import type { MapView, MarkerOptions } from '../../shared/maps';
import { TripPointStatus } from '../../shared/settings';

export interface TripMapItem {
  latitude: number;
  longitude: number;
  /** One of `TripPointStatus`. With any other status, the point has no marker. */
  status: string;
}

const MARKERS: Partial<Record<string, [icon: string, anchor?: MarkerOptions['anchor']]>> = {
  [TripPointStatus.TRIPSTART]: ['i-am-here', [9, 10]],
  [TripPointStatus.GREEN]: ['circle-green', [10, 10]],
  [TripPointStatus.YELLOW]: ['circle-yellow', [10, 10]],
  [TripPointStatus.ORANGE]: ['circle-orange', [10, 10]],
  [TripPointStatus.TRIPEND]: ['f25-find-agent-fill'],
};

/** A trip, shown as a line on a map that can't be moved. */
@Component({ tag: 'lx-trip-map', styleUrl: 'lx-trip-map.scss', shadow: true })
export class LxTripMap {
  /** The points of the trip, in order. */
  @Prop() tripMapItems: TripMapItem[] = [];

  @Element() private readonly host!: HTMLElement;

  private mapElement?: HTMLElement;
  private map?: MapView;

  connectedCallback() {
    // On the first connection the div doesn't exist yet, and `componentDidLoad` draws instead.
    // This redraws after a removal that has ended the map.
    if (this.mapElement && !this.map) this.createPath();
  }

  componentDidLoad() {
    this.createPath();
  }

  disconnectedCallback() {
    // The map is ended through `whenGone` rather than at once, so that moving the element within
    // the page keeps it.
    whenGone(this.host, () => {
      this.map?.end();
      this.map = undefined;
    });
  }

  @Watch('tripMapItems')
  createPath() {
    this.map?.end();
    const items = this.tripMapItems ?? [];
    const points = items.map(({ latitude, longitude }) => ({ lat: latitude, lng: longitude }));
    if (!points.length || !this.mapElement) return;
    const map = globalThis.lxMaps?.create(this.mapElement, { centre: points[0], zoom: 15, gestures: false });
    this.map = map;
    items.forEach(({ status }, at) => {
      const [icon, anchor] = MARKERS[status] ?? [];
      if (icon) map?.addMarker({ point: points[at], image: iconUrl(icon), anchor });
    });
    map?.addLine(points, { color: '#FF0000', width: 2 });
    map?.fit(points);
  }

  render() {
    return <div class="map" ref={(element) => (this.mapElement = element)} />;
  }
}
