import { Component, Element, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import type { SearchUpdate } from '../../inputs/lx-search-bar/lx-search-bar';
import { iconUrl } from '../../shared/icons';
import { whenGone } from '../../shared/lifecycle';
import { MapMarker, MapOptions, MapPoint, MapPrediction, MapView, isAround } from '../../shared/maps';
import { words } from '../../shared/words';

export interface MapPosition {
  latitude: number;
  longitude: number;
}

export interface MapMarkerItem {
  lat: number;
  lng: number;
  /** URL of the marker's picture. */
  icon?: string;
  /** Shows a green pin, unless the marker has an `icon`. */
  isOpen?: boolean;
  /** Makes a tap on the marker send `emitMarkerPosition`. */
  tappable?: boolean;
}

/** Radius in metres of the search around the centre, by zoom level. */
const RADII: Partial<Record<number, number>> = { 8: 80000, 9: 40000, 10: 20000, 11: 10000, 12: 5000, 13: 2500, 14: 1300, 15: 650 };

/** A map with an address search, the customer's position, markers and buttons. */
@Component({ tag: 'lx-map-detail', styleUrl: 'lx-map-detail.scss', shadow: true })
export class LxMapDetail {
  /** Starts the map at `currentPosition`, and shows a bubble or a pin above the centre of the map. */
  @Prop() showMyMarker?: boolean;
  /** Position of the customer. */
  @Prop() currentPosition?: MapPosition;
  /**
   * Zoom level of the map at the start. When new markers are shown, the map is set to the next lower level. The radius of a search around
   * the centre also depends on `mapZoom`.
   */
  @Prop({ mutable: true }) mapZoom = 15;
  /** Lets the customer move and zoom the map. */
  @Prop() mapGesture = true;
  /** Shows the address search. */
  @Prop() showSearchBar = true;
  /** Placeholder of the search field. */
  @Prop() searchBarText = 'Search here';
  /** Text of the button that searches around the centre of the map. */
  @Prop() searchHereText = 'Search Address';
  /** Shows a microphone in the search field. */
  @Prop() micActive?: boolean;
  /**
   * Shows a button that searches around the centre, once the map was zoomed or has left the area of the last search. Needs `showSearchBar`,
   * and has no effect if the map starts at `currentPosition`.
   */
  @Prop() enableSearchMore?: boolean;
  /** Shows the markers of `arrayOfMarker`. With `showMyMarker`, they only appear once the array is replaced. */
  @Prop() enableMultiMarker?: boolean;
  /** The markers, shown only with `enableMultiMarker`. */
  @Prop() arrayOfMarker: MapMarkerItem[] = [];
  /** URL of the picture for a group of markers that are close together. */
  @Prop() markerClusterIcon?: string;
  /** Zoom level from which markers are no longer grouped. */
  @Prop() clusterMaxZoom?: number;
  /** Shows a bubble instead of a pin above the centre of the map. Needs `showMyMarker`. */
  @Prop() showMyCarMarker = true;
  /** First line of the bubble. */
  @Prop() firstTitle?: string;
  /** Second line of the bubble, shown only without `tooltipMarker`. */
  @Prop() secondText?: string;
  /** Lines of text in the bubble, shown only with `tooltipMarker`. */
  @Prop() textArray?: string[];
  /** Shows the bubble as a box, with several lines and a link. */
  @Prop() tooltipMarker?: boolean;
  /** Text of the bubble's link, shown only with `tooltipMarker`. */
  @Prop() textLink?: string;
  /** Name of the bubble's icon in the icon font, or of a picture if `isIonicIcon` is false or `tooltipMarker` is set. */
  @Prop() iconLink?: string;
  /** Hides the icon of the bubble. */
  @Prop() iconMarker?: boolean;
  /** Takes the bubble's icon from the icon font, unless `tooltipMarker` is set. */
  @Prop() isIonicIcon = true;
  /** Shows the refresh button. */
  @Prop() controlIconActive?: boolean;
  /** Shows the button for the customer's position. */
  @Prop() positionIconActive?: boolean;
  /** Shows the button for directions. */
  @Prop() navigationActive?: boolean;
  /** Makes the share button send `shareLocation` instead of opening an e-mail. */
  @Prop() isDevice?: boolean;
  /** Shows a picture on the refresh button, instead of an icon of the icon font. */
  @Prop() updateIconZUK?: boolean;
  /** Shows a picture on the share button, instead of an icon of the icon font. */
  @Prop() shareIconZUK?: boolean;
  /** Shows a picture on the button for the customer's position, instead of an icon of the icon font. */
  @Prop() locateIconZUK?: boolean;
  /** Shows a picture on the button for directions, instead of an icon of the icon font. */
  @Prop() navigateIconZUK?: boolean;
  /** Icon on the button for directions: a name in the icon font, or of a picture if `navigateIconZUK` is set. */
  @Prop() icon1 = 'directions';
  /** Icon on the share button: a name in the icon font, or of a picture if `shareIconZUK` is set. */
  @Prop() icon2 = 'g10-share';
  /** Icon on the refresh button: a name in the icon font, or of a picture if `updateIconZUK` is set. */
  @Prop() icon3 = 'f53-update';
  /** Icon on the button for the customer's position: a name in the icon font, or of a picture if `locateIconZUK` is set. */
  @Prop() icon5 = 'center-location';
  /** With `showMyMarker`, makes the button for the customer's position only send its event, without moving the map. */
  @Prop() enableSecondMarker?: boolean;
  /** Has no effect. */
  @Prop() disableMarkers = false;
  /** Has no effect: sharing is always offered. */
  @Prop() shareIconActive?: boolean;

  /** The map is ready, or the button for the customer's position was tapped without `showMyMarker`. The detail is `currentPosition`. */
  @Event() currentLocation!: EventEmitter<MapPosition | undefined>;
  /** The customer dragged the map, or a method moved it; the detail is the new centre. */
  @Event() centerChangedMapDragged!: EventEmitter<MapPoint>;
  /** A search around the centre is requested; `radius` is in metres. */
  @Event() centerChangedSearchMore!: EventEmitter<MapPoint & { radius: number; test: '' }>;
  /** The map was tapped. Not sent if the map starts at `currentPosition`. */
  @Event() getClickedMapPosition!: EventEmitter<MapPosition>;
  /** An address was chosen from the suggestions. */
  @Event() searchedAddress!: EventEmitter<MapPrediction>;
  /** A marker with `tappable` was tapped. */
  @Event() emitMarkerPosition!: EventEmitter<{ element: MapMarkerItem; index: number }>;
  /** The icon or the link of the bubble was tapped. */
  @Event() customMarkerClick!: EventEmitter<void>;
  /** The pin was tapped; the detail is the click event. */
  @Event() chargeDetail!: EventEmitter<MouseEvent>;
  /** The refresh button was tapped; the detail is the click event. */
  @Event() updateLocation!: EventEmitter<MouseEvent>;
  /** The share button was tapped while `isDevice` is set; the detail is the click event. */
  @Event() shareLocation!: EventEmitter<MouseEvent>;
  /** The button for directions was tapped; the detail is the click event. */
  @Event() navigaTion!: EventEmitter<MouseEvent>;
  /** The button for the customer's position was tapped; the detail is the number of clicks. */
  @Event() locateIt!: EventEmitter<number>;

  @State() private mapLoaded = false;
  @State() private searchBarValue = '';
  @State() private autocompleteItems: MapPrediction[] = [];
  @State() private isSearchHereShown = false;

  @Element() private readonly host!: HTMLElement;

  private mapElement?: HTMLElement;
  private map?: MapView;
  private positionMarker?: MapMarker;
  private placeMarkers: MapMarker[] = [];
  private stopGrouping?: () => void;
  private searched?: { centre: MapPoint; radius: number };
  private isFreshlySearched = false;
  private hasStarted = false;
  private hasShownMarkers = false;
  private firstCentre?: MapPoint;
  private lastQuery = '';

  connectedCallback() {
    if (this.mapElement && !this.map) this.start();
  }

  componentDidLoad() {
    this.start();
  }

  disconnectedCallback() {
    whenGone(this.host, () => {
      this.map?.end();
      this.map = this.positionMarker = this.stopGrouping = this.searched = undefined;
      this.placeMarkers = [];
      this.mapLoaded = this.hasStarted = this.hasShownMarkers = false;
    });
  }

  @Watch('currentPosition')
  movePositionMarker(position: MapPosition | undefined) {
    if (position) this.positionMarker?.move({ lat: position.latitude, lng: position.longitude });
  }

  @Watch('arrayOfMarker')
  showNewMarkers(items: MapMarkerItem[]) {
    if (this.enableMultiMarker && this.map && items?.length) this.multipleMarker(items, this.map.centre());
  }

  @Watch('enableMultiMarker')
  clearMarkers() {
    this.stopGrouping?.();
    this.stopGrouping = undefined;
    for (const marker of this.placeMarkers.splice(0)) marker.remove();
  }

  /** Finds an address, moves the map there, and marks the place as the customer's position. */
  @Method()
  async getCurrentLatLng(address: string): Promise<void> {
    globalThis.lxMaps?.find(address).then(
      ([place]) => place && this.goTo(place),
      () => undefined,
    );
  }

  /** Moves the map to a place, and marks the place as the customer's position. */
  @Method()
  async updateCurrentPosition(latitude: number, longitude: number): Promise<void> {
    this.goTo({ lat: latitude, lng: longitude });
  }

  /** Sets the zoom level of the map. */
  @Method()
  async setZoom(zoom: number): Promise<void> {
    this.mapZoom = zoom;
    this.map?.setZoom(zoom);
  }

  /** Returns the address of a place. Rejects with an empty text if no address is known. */
  @Method()
  async getCurrentAddress(position: MapPoint): Promise<{ address: string; completeAddress: unknown }> {
    const found = await Promise.resolve(globalThis.lxMaps?.addressesAt(position)).catch(() => undefined);
    // The first result is only a building or a code, so the second one is used.
    const second = found?.[1];
    if (!second) throw '';
    return { address: second.address, completeAddress: second.components };
  }

  private start() {
    const { currentPosition: position, showMyMarker } = this;
    if (showMyMarker && position) {
      this.createMap({ lat: position.latitude || 0, lng: position.longitude || 0 });
      this.placePositionMarker(this.firstCentre!);
    } else {
      this.createMap(
        { lat: 0, lng: 0 },
        { onClick: this.tapMap, onZoom: this.offerSearch, onBounds: this.hideFreshOffer, onCentre: this.offerSearchElsewhere },
      );
      if (!showMyMarker && this.enableMultiMarker && this.arrayOfMarker?.length) this.multipleMarker(this.arrayOfMarker);
    }
    this.hasStarted = true;
    this.currentLocation.emit(position);
  }

  private createMap(centre: MapPoint, handlers: Partial<MapOptions> = {}) {
    this.firstCentre = centre;
    this.map = globalThis.lxMaps?.create(this.mapElement!, {
      centre,
      zoom: this.mapZoom,
      gestures: this.mapGesture,
      onDragEnd: this.tellCentre,
      ...handlers,
    });
    this.mapLoaded = !!this.map;
  }

  private readonly tellCentre = () => this.centerChangedMapDragged.emit(this.map!.centre());

  private goTo(point: MapPoint) {
    if (!this.map) return;
    this.map.panTo(point);
    this.placePositionMarker(point);
    this.tellCentre();
  }

  /** Returns the point, or the centre of the map if the point lacks its latitude or longitude. */
  private placeOf({ lat, lng }: MapPoint): MapPoint {
    return lat && lng ? { lat, lng } : this.map!.centre();
  }

  private placePositionMarker(point: MapPoint) {
    this.positionMarker?.remove();
    this.positionMarker = this.map?.addMarker({ point: this.placeOf(point), image: iconUrl('i-am-here') });
  }

  private readonly tapMap = (point: MapPoint) => {
    this.map!.panTo(point);
    this.placePositionMarker(point);
    this.getClickedMapPosition.emit({ latitude: point.lat, longitude: point.lng });
  };

  private multipleMarker(items: MapMarkerItem[], alsoShown?: MapPoint) {
    const { map } = this;
    if (!map) return;
    this.clearMarkers();
    const points = items.map((item) => this.placeOf(item));
    this.placeMarkers = items.map((element, index) =>
      map.addMarker({
        point: points[index],
        image: element.icon || iconUrl(element.isOpen ? 'Pin-Green-Dot' : 'f25-find-agent-fill'),
        onClick: element.tappable ? () => this.emitMarkerPosition.emit({ element, index }) : undefined,
      }),
    );
    this.stopGrouping = map.group(this.placeMarkers, {
      maxZoom: this.clusterMaxZoom,
      image: this.markerClusterIcon,
      ground: 'var(--lx-map-detail-cluster-background-color)',
    });
    map.fit(alsoShown ? [...points, alsoShown] : points);
    map.setZoom(this.mapZoom - 1);
    if (!this.hasShownMarkers) map.jumpTo(this.firstCentre!);
    this.hasShownMarkers = true;
  }

  private readonly offerSearch = () => {
    if (this.enableSearchMore && this.hasStarted) this.isSearchHereShown = true;
  };

  private readonly offerSearchElsewhere = () => {
    if (this.searched && !isAround(this.map!.centre(), this.searched.centre, this.searched.radius)) this.offerSearch();
  };

  /** Hides the search button again after a search. The new markers have changed the zoom, and each change of the zoom shows the button. */
  private readonly hideFreshOffer = () => {
    if (!this.isFreshlySearched) return;
    this.isFreshlySearched = false;
    this.isSearchHereShown = false;
  };

  private readonly searchMoreClick = () => {
    if (!this.map) return;
    const zoom = this.mapZoom;
    const radius = zoom < 8 ? 100000 : zoom > 15 ? 2000 : (RADII[zoom] ?? 0);
    const centre = this.map.centre();
    this.searched = { centre, radius };
    this.isSearchHereShown = false;
    this.isFreshlySearched = true;
    this.centerChangedSearchMore.emit({ ...centre, radius, test: '' });
  };

  /** Searches for addresses. Answers can arrive in any order, so an answer to an older text is ignored. */
  private readonly search = async ({ detail }: CustomEvent<string | SearchUpdate>) => {
    const text = typeof detail === 'string' ? detail : detail.value;
    this.lastQuery = this.searchBarValue = text;
    const found = text ? await Promise.resolve(globalThis.lxMaps?.predict(text)).catch(() => undefined) : undefined;
    if (this.lastQuery === text) this.autocompleteItems = found ?? [];
  };

  private readonly clear = () => {
    this.lastQuery = '';
    this.autocompleteItems = [];
  };

  private chooseAddress(prediction: MapPrediction) {
    this.searchBarValue = prediction.description;
    this.clear();
    this.searchedAddress.emit(prediction);
  }

  private readonly locate = (event: MouseEvent) => {
    this.locateIt.emit(event.detail);
    const { currentPosition: position } = this;
    if (!this.showMyMarker) {
      this.currentLocation.emit(position);
    } else if (!this.enableSecondMarker && position) {
      this.map?.panTo({ lat: position.latitude, lng: position.longitude });
      this.searchMoreClick();
    }
  };

  private renderSearch() {
    return (
      <div class="search">
        <lx-search-bar
          padding
          iconLeftActive
          text={this.searchBarText}
          ngModelVar={this.searchBarValue}
          micIsActive={this.micActive}
          micActive="lx-i-mic"
          micInactive="lx-i-mic-outline"
          onTextUpdate={this.search}
          onClearSearch={this.clear}
        />
        <ul aria-live="polite">
          {this.autocompleteItems.map((prediction) => (
            <li>
              <button type="button" onClick={() => this.chooseAddress(prediction)}>
                {prediction.description}
              </button>
            </li>
          ))}
        </ul>
        {this.isSearchHereShown && (
          <div class="here">
            <lx-primary-button medium whiteButton text={this.searchHereText} onButtonClicked={this.searchMoreClick} />
          </div>
        )}
      </div>
    );
  }

  private renderMyPlace() {
    if (!this.showMyCarMarker) {
      return (
        <button type="button" class="pin" aria-label={words.position} onClick={this.chargeDetail.emit}>
          <img src={iconUrl('f25-find-agent-fill')} alt="" />
        </button>
      );
    }
    return (
      this.mapLoaded && (
        <lx-marker-popover
          topText={this.firstTitle}
          bottomText={this.secondText}
          isTooltipMarker={this.tooltipMarker}
          arrayBottomText={this.textArray}
          textLink={this.textLink}
          hideIcon={this.iconMarker}
          iconName={this.iconLink}
          isIonicIcon={this.isIonicIcon}
          onIconClick={() => this.customMarkerClick.emit()}
        />
      )
    );
  }

  private renderControl(icon: string, isPicture: boolean | undefined, label: string, onClick?: (event: MouseEvent) => void) {
    const drawn = isPicture ? <img src={iconUrl(icon)} alt="" /> : <lx-ionicon name={icon} size="3rem" color="#c5281c" />;
    return onClick ? (
      <button type="button" aria-label={label} onClick={onClick}>
        {drawn}
      </button>
    ) : (
      <a href="mailto:?subject=&body=" aria-label={label}>
        {drawn}
      </a>
    );
  }

  render() {
    return [
      this.showSearchBar && this.renderSearch(),
      this.showMyMarker && this.renderMyPlace(),
      <div class="map" ref={(element) => (this.mapElement = element)} />,
      <div class="controls">
        {this.controlIconActive && this.renderControl(this.icon3, this.updateIconZUK, words.refresh, this.updateLocation.emit)}
        {this.renderControl(this.icon2, this.shareIconZUK, words.share, this.isDevice ? this.shareLocation.emit : undefined)}
        {this.positionIconActive && this.renderControl(this.icon5, this.locateIconZUK, words.position, this.locate)}
        {this.navigationActive && this.renderControl(this.icon1, this.navigateIconZUK, words.route, this.navigaTion.emit)}
      </div>,
    ];
  }
}
