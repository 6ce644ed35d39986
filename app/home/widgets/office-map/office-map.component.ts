import { Component, ElementRef, ViewEncapsulation, afterNextRender, inject, input, DestroyRef, signal } from '@angular/core';
import { Map, Marker, NavigationControl } from 'maplibre-gl';
import type { Coordinates } from '../../api/geocoding.service';

const ZOOM = 15;
const MARKER_COLOR = '#C5281C';

/** A place on a map. Comes with the map's code: place it in a `@defer` block. */
@Component({
  selector: 'ecl-office-map',
  // The map draws its own elements.
  encapsulation: ViewEncapsulation.None,
  styleUrls: ['../../../../node_modules/maplibre-gl/dist/maplibre-gl.css', './office-map.component.scss'],
  host: { '[hidden]': 'hasFailed()' },
  template: '',
})
export class OfficeMapComponent {
  readonly center = input.required<Coordinates>();
  /** Address of the map's style. */
  readonly mapStyle = input.required<string>();

  protected readonly hasFailed = signal(false);

  constructor() {
    const container = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const destroyed = inject(DestroyRef);
    afterNextRender(() => {
      try {
        const map = new Map({ container, style: this.mapStyle(), center: this.center(), zoom: ZOOM, attributionControl: false });
        destroyed.onDestroy(() => map.remove());
        map.addControl(new NavigationControl());
        new Marker({ color: MARKER_COLOR }).setLngLat(this.center()).addTo(map);
      } catch {
        // Some devices can't draw maps.
        this.hasFailed.set(true);
      }
    });
  }
}
