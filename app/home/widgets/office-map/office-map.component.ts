import { Component, ElementRef, ViewEncapsulation, afterNextRender, inject, input, DestroyRef, signal } from '@angular/core';
import { Map, Marker, NavigationControl, setWorkerUrl } from 'maplibre-gl';
import type { Coordinates } from '../../api/geocoding.service';

const ZOOM = 15;
/** What the map says of itself, mostly to screen readers. */
const TEXTS = {
  'Map.Title': 'Carte',
  'Marker.Title': 'Emplacement de l’agence',
  'NavigationControl.ResetBearing': 'Remettre le nord en haut',
  'NavigationControl.ZoomIn': 'Agrandir la carte',
  'NavigationControl.ZoomOut': 'Réduire la carte',
  'CooperativeGesturesHandler.WindowsHelpText': 'Utilisez Ctrl et la molette pour zoomer',
  'CooperativeGesturesHandler.MacHelpText': 'Utilisez ⌘ et la molette pour zoomer',
  'CooperativeGesturesHandler.MobileHelpText': 'Utilisez deux doigts pour déplacer la carte',
};
const MARKER_COLOR = '#C5281C';

// By itself, the library looks for its worker at addresses of the web alone, and an iPhone's app has none.
setWorkerUrl(new URL('maplibre-gl-worker.mjs', document.baseURI).href);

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
        const map = new Map({
          container,
          style: this.mapStyle(),
          center: this.center(),
          zoom: ZOOM,
          attributionControl: false,
          // A finger or a wheel that scrolls the page goes on over the map.
          cooperativeGestures: true,
          locale: TEXTS,
        });
        destroyed.onDestroy(() => map.remove());
        // Later on, it is a detail that is missing.
        map.on('error', () => map.getStyle() || this.hasFailed.set(true));
        map.addControl(new NavigationControl());
        new Marker({ color: MARKER_COLOR }).setLngLat(this.center()).addTo(map);
      } catch {
        // Some devices can't draw maps.
        this.hasFailed.set(true);
      }
    });
  }
}
