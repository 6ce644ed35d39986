import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { whenGone } from '../../shared/lifecycle';
import type { MapView } from '../../shared/maps';
import { numberOf } from '../../shared/numbers';

/** An address with its place on a small map. */
@Component({ tag: 'lx-location-panel', styleUrl: 'lx-location-panel.scss', shadow: true })
export class LxLocationPanel {
  /** Latitude of the place. */
  @Prop() lat?: number;
  /** Longitude of the place. */
  @Prop() lng?: number;
  /** The map can be moved, and what it shows can be tapped. */
  @Prop() mapGesture = true;
  /** Label above the address. */
  @Prop() positionLabel?: string;
  /** The address. */
  @Prop() address?: string;
  /** Name of the icon before the address. */
  @Prop() iconLeft = '';
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Text of the link, which needs an icon, too. */
  @Prop() textLink?: string;
  /** Icon of the link. */
  @Prop() iconLink?: string;
  /** Has no effect. */
  @Prop() text?: string;

  /** The address or the link was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The icon before the address was tapped; the detail is the click. */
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

  /** A map is made anew for another place only: it would flicker at each rendering. */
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
