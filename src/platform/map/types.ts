import type { ReactNode, Ref } from 'react';

/** A place on earth, in degrees. */
export interface MapPoint {
  lat: number;
  lng: number;
}

/** What a map shows at first. */
export interface MapRegion {
  center: MapPoint;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapCamera {
  center: MapPoint;
  /** At 0 the world is 256 points wide; each level doubles it. */
  zoom?: number;
  /** Only some maps know one. */
  altitude?: number;
}

export interface MapViewHandle {
  getCamera: () => Promise<MapCamera>;
  setCamera: (camera: MapCamera) => void;
  animateCamera: (camera: MapCamera, durationMs?: number) => void;
  /** Moves until all points are in sight, with the padding free at each edge. */
  fitToPoints: (points: readonly MapPoint[], edgePadding: number) => void;
}

/** A quiet map that fills its parent: no compass, scale, buttons, tilt or rotation. */
export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  /** What it is called by screen readers. */
  label?: string;
  /** A picture of a map: it can't be moved, nor its pins pressed. */
  isStatic?: boolean;
  initialRegion: MapRegion;
  /** The map takes commands from now on. */
  onReady?: () => void;
  /** The camera came to rest. */
  onMoveEnd?: () => void;
  /** Called for each step while the guest moves the map. */
  onPan?: () => void;
  /** `MapPin`s. */
  children?: ReactNode;
}

export interface MapPinProps {
  location: MapPoint;
  /** What it is called by screen readers; else as its drawing is. */
  label?: string;
  /** Which point of the drawing stands at the location, as shares of its size; else its foot. */
  anchor?: { x: number; y: number };
  /** Pins of a higher one lie over the others. */
  zIndex?: number;
  opacity?: number;
  onPress?: () => void;
  /** Drawn once: a pin that is to look different needs another key. */
  children?: ReactNode;
}
