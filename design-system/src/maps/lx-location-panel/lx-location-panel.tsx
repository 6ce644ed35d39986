import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { whenGone } from '../../shared/lifecycle';
import type { MapView } from '../../shared/maps';
import { numberOf } from '../../shared/numbers';

/** An address, with its position on a small map. */
@Component({ tag: 'lx-location-panel', styleUrl: 'lx-location-panel.scss', shadow: true })
export class LxLocationPanel {
  /** Latitude of the place. */
  @Prop() lat?: number;
  /** Longitude of the place. */
  @Prop() lng?: number;
  /** Lets the customer move the map, and tap the places that it shows. */
  @Prop() mapGesture = true;
  /** Label above the address. */
  @Prop() positionLabel?: string;
  /** The address. */
  @Prop() address?: string;
  /** Name of the icon before the address. */
  @Prop() iconLeft = '';
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Text of the link, which is shown only if `iconLink` is set, too. */
  @Prop() textLink?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() iconLink?: string;
  /** Has no effect. */
  @Prop() text?: string;

  /** Sent when the address or the link is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the icon before the address is tapped; the detail is the click event. */
  @Event() iconClicked!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private mapElement!: HTMLElement;
  private map?: MapView;
  private shown = '';

  connectedCallback() {
    if (this.mapElement) this.showPlace();
  }

  componentDidRender() {
    this.showPlace();
  }

  disconnectedCallback() {
    whenGone(this.host, () => {
      this.map?.end();
      this.map = undefined;
      this.shown = '';
    });
  }

  /** Creates a new map only if the place or `mapGesture` has changed: a new map at each rendering would flicker. */
  private showPlace() {
    const { lat, lng, mapGesture } = this;
    const place = [lat, lng, mapGesture].join();
    if (place === this.shown || lat === undefined || lng === undefined) return;
    this.shown = place;
    const centre = { lat: numberOf(lat), lng: numberOf(lng) };
    this.map?.end();
    this.map = globalThis.lxMaps?.create(this.mapElement, { centre, zoom: 15, gestures: mapGesture, controls: true, places: mapGesture });
    this.map?.addMarker({ point: centre });
  }

  render() {
    const { iconLeft, address, textLink, iconLink } = this;
    return (
      <div class={{ panel: true, padded: !!this.padding }}>
        {this.positionLabel && <div class="label">{this.positionLabel}</div>}
        <div class="place">
          {iconLeft && (
            <button type="button" class="icon" aria-label={address} onClick={this.iconClicked.emit}>
              <img src={iconUrl(iconLeft)} alt="" />
            </button>
          )}
          {address && (
            <button type="button" class="address" onClick={this.checkEvent.emit}>
              <span>{address}</span>
            </button>
          )}
        </div>
        <div class="map" ref={(element) => (this.mapElement = element!)} />
        {textLink && iconLink && actionLink({ componentText: textLink, icon: iconLink }, ({ detail }) => this.checkEvent.emit(detail))}
      </div>
    );
  }
}
