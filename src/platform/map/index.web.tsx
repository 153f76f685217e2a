import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type CSSProperties,
} from 'react';

import { getApiKey, getServiceAddress } from '@/platform/build-settings';

import { listenToGestures } from './map-gestures';
import { MapStage, tilesOf, type TileLevel } from './map-stage';
import { clampZoom, fitPoints, TILE_SIZE } from './projection';
import type { MapCamera, MapPinProps, MapViewProps } from './types';

const FIT_MS = 400;
const TRY_AGAIN_AFTER_MS = 4000;

interface Surroundings {
  stage: MapStage;
  isStatic: boolean;
}
const SurroundingsContext = createContext<Surroundings | null>(null);

/** The same map in a browser, which has none of its own: squares in layers, and pins over them. */
export function MapView({
  ref,
  label,
  isStatic = false,
  initialRegion,
  onReady,
  onMoveEnd,
  onPan,
  children,
}: MapViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [stage] = useState(() => new MapStage());
  const levels = useSyncExternalStore(stage.subscribe, stage.getLevels);

  const toCamera = ({ center, zoom }: MapCamera) => ({
    center,
    zoom: clampZoom(zoom ?? stage.camera?.zoom ?? 0),
  });
  useImperativeHandle(ref, () => ({
    getCamera: async () => {
      if (!stage.camera) throw new Error('The map has not been shown yet');
      return stage.camera;
    },
    setCamera: (camera) => {
      stage.show(toCamera(camera));
      stage.rest();
    },
    animateCamera: (camera, durationMs = FIT_MS) => stage.animateTo(toCamera(camera), durationMs),
    fitToPoints: (points, edgePadding) => {
      const fitted = fitPoints(points, stage.size, edgePadding);
      if (fitted) stage.animateTo(fitted, FIT_MS);
    },
  }));

  useEffect(() => stage.listen({ onPan, onMoveEnd }), [stage, onPan, onMoveEnd]);

  const begin = useEffectEvent((size: { width: number; height: number }) => {
    if (!size.width || !size.height) return;
    const isFirst = stage.size.width === 0;
    stage.resize(size, initialRegion);
    if (isFirst) onReady?.();
  });
  useEffect(() => {
    const element = frame.current;
    if (!element) return undefined;
    const observer = new ResizeObserver(() =>
      begin({ width: element.clientWidth, height: element.clientHeight }),
    );
    observer.observe(element);
    return () => {
      observer.disconnect();
      stage.stop();
    };
  }, [stage]);

  useEffect(() => {
    if (isStatic || !frame.current) return undefined;
    return listenToGestures(frame.current, stage);
  }, [stage, isStatic]);

  // As on a phone, where the map service takes no calls without a key.
  if (!getApiKey('googleMaps')) return null;

  return (
    <div
      ref={frame}
      role={isStatic ? 'img' : 'group'}
      aria-label={label}
      tabIndex={isStatic ? undefined : 0}
      style={styles.frame}
    >
      {levels.map((level) => (
        <Level key={level.zoom} level={level} stage={stage} />
      ))}
      <div ref={stage.setPinLayer} style={styles.layer}>
        <SurroundingsContext value={{ stage, isStatic }}>{children}</SurroundingsContext>
      </div>
    </div>
  );
}

function Level({ level, stage }: { level: TileLevel; stage: MapStage }) {
  const { zoom, origin } = level;
  const layer = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    stage.setLevelLayer(zoom, layer.current);
    return () => stage.setLevelLayer(zoom, null);
  }, [stage, zoom]);
  return (
    <div ref={layer} style={styles.layer}>
      {tilesOf(level).map(({ key, column, row }) => (
        <Tile
          key={key}
          address={key}
          left={(column - origin.x) * TILE_SIZE}
          top={(row - origin.y) * TILE_SIZE}
          onSettled={() => stage.settleTile(key)}
        />
      ))}
    </div>
  );
}

interface TileProps {
  address: string;
  left: number;
  top: number;
  onSettled: () => void;
}

function Tile({ address, left, top, onSettled }: TileProps) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(() => {
      setHasFailed(false);
      setAttempt((last) => last + 1);
    }, TRY_AGAIN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasFailed]);

  const host = getServiceAddress('mapTiles');
  if (!host || hasFailed) return null;
  return (
    <img
      key={attempt}
      src={`${host}/${address}.svg`}
      alt=""
      draggable={false}
      onLoad={onSettled}
      onError={() => {
        setHasFailed(true);
        onSettled();
      }}
      style={{ ...styles.tile, left, top }}
    />
  );
}

export function MapPin({
  location: { lat, lng },
  label,
  anchor = { x: 0.5, y: 1 },
  zIndex,
  opacity,
  onPress,
  children,
}: MapPinProps) {
  const surroundings = use(SurroundingsContext);
  if (!surroundings) throw new Error('A map pin needs a map around it');
  const { stage, isStatic } = surroundings;
  const element = useRef<HTMLElement>(null);
  const shift = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`;
  useLayoutEffect(
    () =>
      element.current
        ? stage.setPin(element.current, { location: { lat, lng }, anchor: shift })
        : undefined,
    [stage, lat, lng, shift],
  );

  const style = { ...styles.pin, zIndex, opacity };
  if (isStatic || !onPress) {
    return (
      <div ref={element as React.Ref<HTMLDivElement>} style={style}>
        {children}
      </div>
    );
  }
  return (
    <button
      ref={element as React.Ref<HTMLButtonElement>}
      type="button"
      aria-label={label}
      // Those who go through the pins by keys see where they are.
      onFocus={({ currentTarget }) => {
        if (currentTarget.matches(':focus-visible')) stage.reveal({ lat, lng });
      }}
      onClick={onPress}
      style={{ ...style, cursor: 'pointer' }}
    >
      {children}
    </button>
  );
}

const styles = {
  frame: {
    position: 'absolute',
    inset: 0,
    // A hidden part could still be scrolled to, and the map would no longer lie in its frame.
    overflow: 'clip',
    // Its frame hides what lies around it.
    outlineOffset: -3,
    touchAction: 'none',
    userSelect: 'none',
    backgroundColor: '#F5F0E7',
    // What lies over the map stays over its pins.
    isolation: 'isolate',
  },
  layer: { position: 'absolute', left: '50%', top: '50%', transformOrigin: '0 0' },
  tile: {
    position: 'absolute',
    // A little over its neighbours, or light would fall through between them.
    width: TILE_SIZE + 0.6,
    height: TILE_SIZE + 0.6,
    maxWidth: 'none',
  },
  pin: {
    position: 'absolute',
    left: 0,
    top: 0,
    padding: 0,
    border: 0,
    background: 'none',
    lineHeight: 0,
  },
} satisfies Record<string, CSSProperties>;
