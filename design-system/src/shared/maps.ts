// The elements know maps by these few words. The page brings a map service of its own and puts it behind them: `lxMaps`.

/** In degrees. */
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
  /** Address of its picture; the service has one of its own. */
  image?: string;
  /** The pixel of the picture that lies on the point. */
  anchor?: [x: number, y: number];
  onClick?: () => void;
}

export interface MapView {
  centre(): MapPoint;
  /** Goes there, so that it can be followed by eye. */
  panTo(point: MapPoint): void;
  jumpTo(point: MapPoint): void;
  setZoom(zoom: number): void;
  /** Shows all these points. */
  fit(points: MapPoint[]): void;
  /** It drops onto the map. */
  addMarker(marker: MarkerOptions): MapMarker;
  /**
   * Draws markers that lie close together as one picture of 56 by 56 pixels on a CSS background, with their number in white letters of
   * size 24; a click on it doesn't zoom. Answers how to stop.
   */
  group(markers: MapMarker[], options: { maxZoom?: number; image?: string; ground: string }): () => void;
  /** The line is the shortest way over the globe. */
  addLine(points: MapPoint[], options: { color: string; width: number }): void;
  /** The map goes with its element. */
  end(): void;
}

export interface MapOptions {
  centre: MapPoint;
  zoom: number;
  /** It can be moved and zoomed. */
  gestures: boolean;
  /** It has the service's own buttons, but for that of the full screen. */
  controls?: boolean;
  /** Shops and the like can be tapped when true, and are only shown when false; when it isn't set, there are none. */
  places?: boolean;
  onClick?: (point: MapPoint) => void;
  onDragEnd?: () => void;
  onZoom?: () => void;
  /** Another part of the world shows. */
  onBounds?: () => void;
  onCentre?: () => void;
}

export interface MapsService {
  create(place: HTMLElement, options: MapOptions): MapView;
  /** The places of an address, the likeliest first. */
  find(address: string): Promise<MapPoint[]>;
  /** The addresses of a place, the closest first. */
  addressesAt(point: MapPoint): Promise<MapAddress[]>;
  /** What a typed text may become. */
  predict(text: string): Promise<MapPrediction[]>;
}

declare global {
  /** The page sets it before its first element with a map; without it, the maps stay empty. */
  var lxMaps: MapsService | undefined;
}

/** Metres between two degrees of latitude. */
const DEGREE = 111_320;

/** Whether a point lies in the square around a circle, which is given by its centre and its radius in metres. */
export function isAround({ lat, lng }: MapPoint, centre: MapPoint, radius: number): boolean {
  const reach = radius / DEGREE;
  return Math.abs(lat - centre.lat) <= reach && Math.abs(lng - centre.lng) <= reach / Math.cos((centre.lat * Math.PI) / 180);
}
