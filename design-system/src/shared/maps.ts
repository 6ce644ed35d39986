// The interface between the elements and a map service, which the page chooses and provides as `lxMaps`.

/** A point on the globe, in degrees. */
export interface MapPoint {
  lat: number;
  lng: number;
}

export interface MapAddress {
  address: string;
  /** The parts of the address, as the service gives them. */
  components: unknown;
}

export interface MapPrediction {
  description: string;
  [detail: string]: unknown;
}

export interface MapMarker {
  move(point: MapPoint): void;
  remove(): void;
}

export interface MarkerOptions {
  point: MapPoint;
  /** URL of the marker's picture; by default, the map service uses its own. */
  image?: string;
  /** The pixel of the picture that lies on the point. */
  anchor?: [x: number, y: number];
  onClick?: () => void;
}

export interface MapView {
  centre(): MapPoint;
  /** Moves the map to a point, with an animation. */
  panTo(point: MapPoint): void;
  jumpTo(point: MapPoint): void;
  setZoom(zoom: number): void;
  /** Moves and zooms the map so that it shows all these points. */
  fit(points: MapPoint[]): void;
  /** Adds a marker, which drops onto the map. */
  addMarker(marker: MarkerOptions): MapMarker;
  /**
   * Shows one picture in place of markers that are close together, with their number on it in white, 24 pixels high. The picture has 56 by
   * 56 pixels and the CSS background `ground`. A click on it doesn't zoom. Returns a function that ends the grouping.
   */
  group(markers: MapMarker[], options: { maxZoom?: number; image?: string; ground: string }): () => void;
  /** Draws a line that takes the shortest way over the globe. */
  addLine(points: MapPoint[], options: { color: string; width: number }): void;
  /** Removes the map. Called when the element with the map leaves the page. */
  end(): void;
}

export interface MapOptions {
  centre: MapPoint;
  zoom: number;
  /** Whether the map can be moved and zoomed. */
  gestures: boolean;
  /** Shows the map service's own buttons, except the one for full screen. */
  controls?: boolean;
  /** Shows places such as shops: true makes them tappable, false doesn't. Without a value, they are hidden. */
  places?: boolean;
  onClick?: (point: MapPoint) => void;
  onDragEnd?: () => void;
  onZoom?: () => void;
  /** Called when the map shows another area. */
  onBounds?: () => void;
  onCentre?: () => void;
}

export interface MapsService {
  create(place: HTMLElement, options: MapOptions): MapView;
  /** Returns the places that match an address, the likeliest first. */
  find(address: string): Promise<MapPoint[]>;
  /** Returns the addresses at a point, the closest first. */
  addressesAt(point: MapPoint): Promise<MapAddress[]>;
  /** Suggests addresses for a text that is being typed. */
  predict(text: string): Promise<MapPrediction[]>;
}

declare global {
  /** The map service, which the page sets before its first element with a map. Without it, the maps stay empty. */
  var lxMaps: MapsService | undefined;
}

/** Length of one degree of latitude, in metres. */
const DEGREE = 111_320;

/** Whether a point lies in the square around a circle, which is given by its centre and its radius in metres. */
export function isAround({ lat, lng }: MapPoint, centre: MapPoint, radius: number): boolean {
  const reach = radius / DEGREE;
  return Math.abs(lat - centre.lat) <= reach && Math.abs(lng - centre.lng) <= reach / Math.cos((centre.lat * Math.PI) / 180);
}
