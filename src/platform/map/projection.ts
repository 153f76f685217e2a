import type { MapPoint, MapRegion } from './types';

/** A map on a flat screen: which place is in its middle, and how close one is. */
export interface FlatCamera {
  center: MapPoint;
  zoom: number;
}

/** Points on the screen, or, with a zoom, on the whole flat world at that zoom. */
export interface Pixel {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export const TILE_SIZE = 256;
export const MIN_ZOOM = 2;
export const MAX_ZOOM = 20;
/** Beyond it, the flat world has no room. */
const LAST_LATITUDE = 85.05;

const clamp = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

export const clampZoom = (zoom: number): number => clamp(zoom, MIN_ZOOM, MAX_ZOOM);

/** Where a place is on the flat world, which is 1 wide and 1 high. */
export function toWorld({ lat, lng }: MapPoint): Pixel {
  const radians = (clamp(lat, -LAST_LATITUDE, LAST_LATITUDE) * Math.PI) / 180;
  return {
    x: (lng + 180) / 360,
    y: 0.5 - Math.log(Math.tan(Math.PI / 4 + radians / 2)) / (2 * Math.PI),
  };
}

export function fromWorld({ x, y }: Pixel): MapPoint {
  return {
    lat: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
    lng: x * 360 - 180,
  };
}

export const worldSize = (zoom: number): number => TILE_SIZE * 2 ** zoom;

/** How far a place is from the middle of the screen. */
export function offsetFromCenter(point: MapPoint, { center, zoom }: FlatCamera): Pixel {
  const [place, middle] = [toWorld(point), toWorld(center)];
  const size = worldSize(zoom);
  return { x: (place.x - middle.x) * size, y: (place.y - middle.y) * size };
}

/** The camera after its picture has moved so far; it stays within the world. */
export function moveBy({ center, zoom }: FlatCamera, { x, y }: Pixel): FlatCamera {
  const middle = toWorld(center);
  const size = worldSize(zoom);
  return {
    center: fromWorld({
      x: clamp(middle.x - x / size, 0, 1),
      y: clamp(middle.y - y / size, 0, 1),
    }),
    zoom,
  };
}

/** Comes closer, or goes back, while what is under a finger stays there. */
export function zoomAt(camera: FlatCamera, zoom: number, anchor: Pixel): FlatCamera {
  const next = clampZoom(zoom);
  const shift = 1 - 2 ** (next - camera.zoom);
  const moved = moveBy({ ...camera, zoom: next }, { x: anchor.x * shift, y: anchor.y * shift });
  return { ...moved, zoom: next };
}

function showWorldBox(first: Pixel, last: Pixel, room: Size): FlatCamera {
  const zoomFor = (length: number, pixels: number) =>
    length > 0 ? Math.log2(pixels / (length * TILE_SIZE)) : MAX_ZOOM;
  const zoom = Math.min(
    zoomFor(last.x - first.x, room.width),
    zoomFor(last.y - first.y, room.height),
  );
  return {
    center: fromWorld({ x: (first.x + last.x) / 2, y: (first.y + last.y) / 2 }),
    zoom: clampZoom(zoom),
  };
}

/** One place alone, or several at the same one, would be seen from a hand's breadth. */
const CLOSEST_FIT = 15;

/** A map that is small, as over a keyboard, keeps a third for what it shows. */
const limitPadding = ({ width, height }: Size, padding: number): number =>
  Math.min(padding, width / 3, height / 3);

/** Pins stand above their places and need more room there than below. */
const PIN_RISE = 12;

/** The closest look that has all points in sight, with the padding free at each edge. */
export function fitPoints(
  points: readonly MapPoint[],
  size: Size,
  edgePadding: number,
): FlatCamera | undefined {
  if (points.length === 0) return undefined;
  const places = points.map(toWorld);
  const xs = places.map(({ x }) => x);
  const ys = places.map(({ y }) => y);
  const taken = 2 * limitPadding(size, edgePadding);
  const room = { width: size.width - taken, height: size.height - taken - PIN_RISE };
  const fitted = showWorldBox(
    { x: Math.min(...xs), y: Math.min(...ys) },
    { x: Math.max(...xs), y: Math.max(...ys) },
    room,
  );
  const camera = { ...fitted, zoom: Math.min(fitted.zoom, CLOSEST_FIT) };
  return moveBy(camera, { x: 0, y: PIN_RISE / 2 });
}

/** The closest look that shows a whole region. */
export function showRegion(
  { center, latitudeDelta, longitudeDelta }: MapRegion,
  size: Size,
): FlatCamera {
  const half = { lat: latitudeDelta / 2, lng: longitudeDelta / 2 };
  const first = toWorld({ lat: center.lat + half.lat, lng: center.lng - half.lng });
  const last = toWorld({ lat: center.lat - half.lat, lng: center.lng + half.lng });
  return { center, zoom: showWorldBox(first, last, size).zoom };
}

/**
 * On the way from one look to another. Coming closer keeps one place of the screen where it is, as
 * when one zooms there by hand; a straight way would rush past all that lies between.
 */
export function lookBetween(from: FlatCamera, to: FlatCamera, share: number): FlatCamera {
  const zoom = from.zoom + (to.zoom - from.zoom) * share;
  const [start, end] = [toWorld(from.center), toWorld(to.center)];
  const isZooming = Math.abs(to.zoom - from.zoom) > 0.01;
  const way = isZooming
    ? (2 ** -from.zoom - 2 ** -zoom) / (2 ** -from.zoom - 2 ** -to.zoom)
    : share;
  return {
    center: fromWorld({
      x: start.x + (end.x - start.x) * way,
      y: start.y + (end.y - start.y) * way,
    }),
    zoom,
  };
}
