import { Component, ElementRef, ViewEncapsulation, afterNextRender, inject, input, DestroyRef, signal } from '@angular/core';
import { Map, Marker, NavigationControl, setWorkerUrl } from 'maplibre-gl';
import type { Coordinates } from '../../api/geocoding.service';

const ZOOM = 15;
/** Texts of the map's controls, mostly for screen readers. */
const TEXTS = {
  'AttributionControl.ToggleAttribution': 'Origine de la carte',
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

// By default, the library only looks for its worker at web URLs, which the iPhone app doesn't have.
setWorkerUrl(new URL('maplibre-gl-worker.mjs', document.baseURI).href);

/** Shows a place on a map. Use this component in a `@defer` block, as it contains the large code of the map. */
@Component({
  selector: 'ecl-office-map',
  // Scoped styles don't apply to the elements that the map creates.
  encapsulation: ViewEncapsulation.None,
  styleUrls: ['../../../../node_modules/maplibre-gl/dist/maplibre-gl.css', './office-map.component.scss'],
  host: { '[hidden]': 'hasFailed()' },
  template: '',
})
export class OfficeMapComponent {
  readonly center = input.required<Coordinates>();
  /** URL of the map's style. */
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
          attributionControl: { compact: true },
          // A finger or wheel that scrolls the page also scrolls it over the map, instead of moving or zooming the map.
          cooperativeGestures: true,
          locale: TEXTS,
        });
        destroyed.onDestroy(() => map.remove());
        // An error after the style has loaded only means that a detail is missing.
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
