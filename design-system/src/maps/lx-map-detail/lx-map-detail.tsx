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
  /** Address of its picture. */
  icon?: string;
  /** Chooses the picture of a marker without `icon`. */
  isOpen?: boolean;
  /** A tap on it sends `emitMarkerPosition`. */
  tappable?: boolean;
}

/** Metres around the centre in which the page searches, by zoom. */
const RADII: Partial<Record<number, number>> = { 8: 80000, 9: 40000, 10: 20000, 11: 10000, 12: 5000, 13: 2500, 14: 1300, 15: 650 };

/** A map with a search for addresses, the customer's own place, markers and buttons. */
@Component({ tag: 'lx-map-detail', styleUrl: 'lx-map-detail.scss', shadow: true })
export class LxMapDetail {
  /** The map begins at the customer's place, under a bubble. */
  @Prop() showMyMarker?: boolean;
  /** The customer's place. */
  @Prop() currentPosition?: MapPosition;
  /** Zoom of the map at the start, of its markers and of the search. */
  @Prop({ mutable: true }) mapZoom = 15;
  /** The map can be moved. */
  @Prop() mapGesture = true;
  /** Shows the search. */
  @Prop() showSearchBar = true;
  /** Shown in the empty search field. */
  @Prop() searchBarText = 'Search here';
  /** Text of the button that searches around the centre. */
  @Prop() searchHereText = 'Search Address';
  /** Shows a microphone in the search field. */
  @Prop() micActive?: boolean;
  /** Offers a search around the centre once the map has been moved. */
  @Prop() enableSearchMore?: boolean;
  /** Shows `arrayOfMarker`. */
  @Prop() enableMultiMarker?: boolean;
  /** The markers. */
  @Prop() arrayOfMarker: MapMarkerItem[] = [];
  /** Address of the picture for markers that lie close together. */
  @Prop() markerClusterIcon?: string;
  /** Markers stand apart from this zoom on. */
  @Prop() clusterMaxZoom?: number;
  /** Over the customer's place stands a bubble, not a pin. */
  @Prop() showMyCarMarker = true;
  /** First line of the bubble. */
  @Prop() firstTitle?: string;
  /** Second line of the bubble. */
  @Prop() secondText?: string;
  /** Lines of the bubble's box. */
  @Prop() textArray?: string[];
  /** The bubble is a box. */
  @Prop() tooltipMarker?: boolean;
  /** Text of the link in the bubble's box. */
  @Prop() textLink?: string;
  /** Icon of the bubble. */
  @Prop() iconLink?: string;
  /** Leaves out the icon of the bubble. */
  @Prop() iconMarker?: boolean;
  /** The icon of the bubble is a font icon. */
  @Prop() isIonicIcon = true;
  /** Shows the button that looks again. */
  @Prop() controlIconActive?: boolean;
  /** Shows the button that finds the customer. */
  @Prop() positionIconActive?: boolean;
  /** Shows the button for the way there. */
  @Prop() navigationActive?: boolean;
  /** Sharing is up to the page; otherwise it begins a mail. */
  @Prop() isDevice?: boolean;
  /** The button that looks again has a picture in place of a font icon. */
  @Prop() updateIconZUK?: boolean;
  /** So has the one that shares. */
  @Prop() shareIconZUK?: boolean;
  /** So has the one that finds the customer. */
  @Prop() locateIconZUK?: boolean;
  /** So has the one for the way there. */
  @Prop() navigateIconZUK?: boolean;
  /** Icon for the way there. */
  @Prop() icon1 = 'directions';
  /** Icon for sharing. */
  @Prop() icon2 = 'g10-share';
  /** Icon for looking again. */
  @Prop() icon3 = 'f53-update';
  /** Icon for finding the customer. */
  @Prop() icon5 = 'center-location';
  /** At the customer's place, the button that finds the customer only tells of its taps. */
  @Prop() enableSecondMarker?: boolean;
  /** Has no effect. */
  @Prop() disableMarkers = false;
  /** Has no effect: sharing is always offered. */
  @Prop() shareIconActive?: boolean;

  /** The map is ready, or the customer is to be found; the detail is the place that the page has given. */
  @Event() currentLocation!: EventEmitter<MapPosition | undefined>;
  /** The map was moved to another centre. */
  @Event() centerChangedMapDragged!: EventEmitter<MapPoint>;
  /** The page is to search around the centre; `radius` is in metres. */
  @Event() centerChangedSearchMore!: EventEmitter<MapPoint & { radius: number; test: '' }>;
  /** The map was tapped. */
  @Event() getClickedMapPosition!: EventEmitter<MapPosition>;
  /** An address was chosen. */
  @Event() searchedAddress!: EventEmitter<MapPrediction>;
  /** A marker was tapped. */
  @Event() emitMarkerPosition!: EventEmitter<{ element: MapMarkerItem; index: number }>;
  /** The icon or the link of the bubble was tapped. */
  @Event() customMarkerClick!: EventEmitter<void>;
  /** The pin was tapped; the detail is the click. */
  @Event() chargeDetail!: EventEmitter<MouseEvent>;
  /** The page is to look again; the detail is the click. */
  @Event() updateLocation!: EventEmitter<MouseEvent>;
  /** The place is to be shared; the detail is the click. */
  @Event() shareLocation!: EventEmitter<MouseEvent>;
  /** The way there is asked for; the detail is the click. */
  @Event() navigaTion!: EventEmitter<MouseEvent>;
  /** The button that finds the customer was tapped; the detail is the number of clicks. */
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

  /** Finds an address and goes there. */
  @Method()
  async getCurrentLatLng(address: string): Promise<void> {
    globalThis.lxMaps?.find(address).then(
      ([place]) => place && this.goTo(place),
      () => undefined,
    );
  }

  /** Goes to a place and marks it as the customer's. */
  @Method()
  async updateCurrentPosition(latitude: number, longitude: number): Promise<void> {
    this.goTo({ lat: latitude, lng: longitude });
  }

  /** Zooms the map. */
  @Method()
  async setZoom(zoom: number): Promise<void> {
    this.mapZoom = zoom;
    this.map?.setZoom(zoom);
  }

  /** The address of a place; fails with an empty text where none is known. */
  @Method()
  async getCurrentAddress(position: MapPoint): Promise<{ address: string; completeAddress: unknown }> {
    const found = await Promise.resolve(globalThis.lxMaps?.addressesAt(position)).catch(() => undefined);
    // The first one is only a building or a code.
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

  /** A point without a latitude or longitude stands for the centre. */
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

  /** The search itself has zoomed the map. */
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

  /** Answers come in any order: those to an older text are late. */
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
