import type { MapPoint, MapRegion } from './types';
import {
  lookBetween,
  moveBy,
  offsetFromCenter,
  showRegion,
  TILE_SIZE,
  toWorld,
  worldSize,
  type FlatCamera,
  type Pixel,
  type Size,
} from './projection';

/** The squares of one zoom that are drawn. */
export interface TileLevel {
  zoom: number;
  /** The first and the last column and row. */
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** The square from which the others are measured. It stays while the guest moves on. */
  origin: Pixel;
}

export const tileKey = (zoom: number, column: number, row: number): string =>
  `${zoom}/${column}/${row}`;

export const tilesOf = ({ zoom, left, right, top, bottom }: TileLevel) => {
  const tiles: { key: string; column: number; row: number }[] = [];
  for (let row = top; row <= bottom; row += 1) {
    for (let column = left; column <= right; column += 1) {
      tiles.push({ key: tileKey(zoom, column, row), column, row });
    }
  }
  return tiles;
};

/** Squares this far out of sight are drawn already. */
const MARGIN = 128;
/** Older ones lie below until those of the new zoom are there. */
const MOST_LEVELS = 3;
/** Beyond it a square shows next to nothing, but the browser would take seconds to draw it. */
const LARGEST_SCALE = 16;
/** Pins are moved together until they are so far from where they were placed. */
const FAR = 4000;

/** What is nearer to an edge is hardly seen. */
const EDGE = 40;
const REVEAL_MS = 200;

const easeInOut = (share: number) => share * share * (3 - 2 * share);
const easeOut = (share: number) => 1 - (1 - share) ** 3;

interface Pin {
  location: MapPoint;
  /** Moves the drawing so that its tip is at the location. */
  anchor: string;
}

interface Listeners {
  onPan?: () => void;
  onMoveEnd?: () => void;
}

/**
 * Where the browser's map looks, and what it has on the screen. While it moves, it changes nothing
 * but the transform of a few layers; React hears of it only when other squares are needed.
 */
export class MapStage {
  camera: FlatCamera | undefined;
  size: Size = { width: 0, height: 0 };

  private listeners: Listeners = {};
  private levels: readonly TileLevel[] = [];
  private readonly loaded = new Set<string>();
  private readonly levelLayers = new Map<number, HTMLElement>();
  private pinLayer: HTMLElement | null = null;
  private readonly pins = new Map<HTMLElement, Pin>();
  private pinsPlacedAt: FlatCamera | undefined;
  private destination: FlatCamera | undefined;
  private frame = 0;
  private readonly subscribers = new Set<() => void>();

  subscribe = (subscriber: () => void) => {
    this.subscribers.add(subscriber);
    return () => void this.subscribers.delete(subscriber);
  };
  getLevels = (): readonly TileLevel[] => this.levels;

  listen(listeners: Listeners): void {
    this.listeners = listeners;
  }

  /** Shows the region when nobody has asked for another place yet. */
  resize(size: Size, region: MapRegion): void {
    this.size = size;
    this.camera ??= showRegion(region, size);
    this.draw();
  }

  setPinLayer = (layer: HTMLElement | null): void => {
    this.pinLayer = layer;
  };

  setLevelLayer(zoom: number, layer: HTMLElement | null): void {
    if (!layer) {
      this.levelLayers.delete(zoom);
      return;
    }
    this.levelLayers.set(zoom, layer);
    this.drawLevels();
  }

  setPin(element: HTMLElement, pin: Pin): () => void {
    this.pins.set(element, pin);
    if (this.pinsPlacedAt) this.placePin(element, pin, this.pinsPlacedAt);
    return () => void this.pins.delete(element);
  }

  show(camera: FlatCamera): void {
    this.stop();
    this.camera = camera;
    this.setMoving(true);
    this.draw();
  }

  /** Moves the picture as the guest wants it, with a finger or by a key. */
  pan(shift: Pixel, durationMs = 0): void {
    if (!this.camera) return;
    const moved = moveBy(this.camera, shift);
    if (durationMs) this.animateTo(moved, durationMs);
    else this.show(moved);
    this.listeners.onPan?.();
  }

  animateTo(target: FlatCamera, durationMs: number, ease = easeInOut): void {
    this.stop();
    const from = this.camera;
    if (!from || durationMs <= 0) {
      this.show(target);
      this.rest();
      return;
    }
    const { x, y } = offsetFromCenter(target.center, from);
    const isFar = Math.hypot(x, y) > 2 * this.size.width;
    // The squares on the way would come too late to be seen.
    if (isFar || Math.abs(target.zoom - from.zoom) > 0.5) this.destination = target;
    const start = performance.now();
    const step = (now: number) => {
      const share = Math.min(Math.max((now - start) / durationMs, 0), 1);
      this.camera = share < 1 ? lookBetween(from, target, ease(share)) : target;
      if (share < 1) this.frame = requestAnimationFrame(step);
      else this.destination = undefined;
      this.setMoving(true);
      this.draw();
      if (share === 1) this.rest();
    };
    this.frame = requestAnimationFrame(step);
  }

  /** Moves there when the place lies out of sight, or at the very edge. */
  reveal(location: MapPoint): void {
    if (!this.camera) return;
    const { x, y } = offsetFromCenter(location, this.camera);
    const isInSight =
      Math.abs(x) < this.size.width / 2 - EDGE && Math.abs(y) < this.size.height / 2 - EDGE;
    if (!isInSight) this.animateTo({ ...this.camera, center: location }, REVEAL_MS);
  }

  /** Lets a thrown map run out, from a speed in pixels a millisecond. */
  glide({ x, y }: Pixel): void {
    if (!this.camera) return;
    const RUN_MS = 200;
    if (Math.hypot(x, y) < 0.1) this.rest();
    else this.animateTo(moveBy(this.camera, { x: x * RUN_MS, y: y * RUN_MS }), RUN_MS * 3, easeOut);
  }

  /** Takes hold of a map that may be moving. */
  hold(): void {
    if (this.camera) this.show(this.camera);
  }

  /** Ends a movement where it is. */
  stop(): void {
    cancelAnimationFrame(this.frame);
    this.destination = undefined;
  }

  /** Says that the map has come to rest. */
  rest(): void {
    this.setMoving(false);
    this.listeners.onMoveEnd?.();
  }

  /** What can't be loaded counts too: nothing better will come. */
  settleTile(key: string): void {
    this.loaded.add(key);
    const current = this.levels.at(-1);
    if (!current || this.levels.length === 1) return;
    if (tilesOf(current).every((tile) => this.loaded.has(tile.key))) this.setLevels([current]);
  }

  private setLevels(levels: readonly TileLevel[]): void {
    this.levels = levels;
    this.subscribers.forEach((subscriber) => subscriber());
  }

  /**
   * While the map moves, its layers are pictures that the browser only shifts. At rest it draws them
   * anew, as sharp as their present size allows.
   */
  private setMoving(isMoving: boolean): void {
    const willChange = isMoving ? 'transform' : 'auto';
    this.levelLayers.forEach((layer) => (layer.style.willChange = willChange));
    if (this.pinLayer) this.pinLayer.style.willChange = willChange;
  }

  private draw(): void {
    if (!this.camera || !this.size.width) return;
    this.planTiles(this.destination ?? this.camera);
    this.drawLevels();
    this.drawPins(this.camera);
  }

  private planTiles(camera: FlatCamera): void {
    const zoom = Math.round(camera.zoom);
    const count = 2 ** zoom;
    const middle = toWorld(camera.center);
    const tileSize = TILE_SIZE * 2 ** (camera.zoom - zoom);
    const rangeAt = (at: number, length: number) => {
      const half = (length / 2 + MARGIN) / tileSize;
      return [
        Math.max(0, Math.floor(at * count - half)),
        Math.min(count - 1, Math.floor(at * count + half)),
      ] as const;
    };
    const [left, right] = rangeAt(middle.x, this.size.width);
    const [top, bottom] = rangeAt(middle.y, this.size.height);

    const held = this.levels.find((level) => level.zoom === zoom);
    const isSame =
      held === this.levels.at(-1) &&
      held?.left === left &&
      held.right === right &&
      held.top === top &&
      held.bottom === bottom;
    if (isSame) return;
    const others = this.levels.filter((level) => level !== held);
    // A level that hasn't moved far keeps its origin, and with it the place of its squares.
    const origin = held?.origin ?? { x: left, y: top };
    const next = { zoom, left, right, top, bottom, origin };
    this.setLevels([...others.slice(1 - MOST_LEVELS), next]);
  }

  private drawLevels(): void {
    const { camera } = this;
    if (!camera) return;
    const middle = toWorld(camera.center);
    const size = worldSize(camera.zoom);
    for (const { zoom, origin } of this.levels) {
      const layer = this.levelLayers.get(zoom);
      if (!layer) continue;
      const x = (origin.x / 2 ** zoom - middle.x) * size;
      const y = (origin.y / 2 ** zoom - middle.y) * size;
      const scale = 2 ** (camera.zoom - zoom);
      layer.style.display = scale > LARGEST_SCALE ? 'none' : 'block';
      layer.style.transform = `translate(${x}px, ${y}px) scale(${scale})`;
    }
  }

  private drawPins(camera: FlatCamera): void {
    const placedAt = this.pinsPlacedAt;
    const shift = placedAt && offsetFromCenter(placedAt.center, camera);
    const isNear = shift && Math.hypot(shift.x, shift.y) < FAR && placedAt.zoom === camera.zoom;
    if (!isNear) {
      this.pinsPlacedAt = camera;
      this.pins.forEach((pin, element) => this.placePin(element, pin, camera));
    }
    const { x, y } = isNear ? shift : { x: 0, y: 0 };
    if (this.pinLayer) this.pinLayer.style.transform = `translate(${x}px, ${y}px)`;
  }

  private placePin(element: HTMLElement, { location, anchor }: Pin, camera: FlatCamera): void {
    const { x, y } = offsetFromCenter(location, camera);
    const isNear = Math.hypot(x, y) < 2 * FAR;
    element.style.display = isNear ? 'block' : 'none';
    if (isNear) element.style.transform = `translate(${x}px, ${y}px) ${anchor}`;
  }
}
