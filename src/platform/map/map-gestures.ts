import type { MapStage } from './map-stage';
import { zoomAt, type Pixel } from './projection';

/** A shorter move is a trembling finger, and leaves the map where it is. */
const SLOP = 6;
const ARROW_STEP = 100;
const STEP_MS = 200;
/** Only the end of a movement counts for its speed. */
const SPEED_OF_MS = 80;

const ARROWS: Record<string, Pixel> = {
  ArrowLeft: { x: ARROW_STEP, y: 0 },
  ArrowRight: { x: -ARROW_STEP, y: 0 },
  ArrowUp: { x: 0, y: ARROW_STEP },
  ArrowDown: { x: 0, y: -ARROW_STEP },
};

const middleOf = (points: readonly Pixel[]): Pixel => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

const spreadOf = ([first, second]: readonly Pixel[]): number =>
  first && second ? Math.hypot(first.x - second.x, first.y - second.y) : 0;

/** Moves the map by one finger or two, by mouse, wheel and keys. */
export function listenToGestures(frame: HTMLElement, stage: MapStage): () => void {
  const fingers = new Map<number, Pixel>();
  let start: Pixel | undefined;
  let isMoving = false;
  let trail: (Pixel & { at: number })[] = [];
  let wheelEnds: ReturnType<typeof setTimeout> | undefined;

  const fromCenter = ({ clientX, clientY }: MouseEvent): Pixel => {
    const { left, top, width, height } = frame.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };
  const zoomBy = (levels: number, anchor: Pixel, durationMs = 0) => {
    if (!stage.camera) return;
    const next = zoomAt(stage.camera, stage.camera.zoom + levels, anchor);
    if (durationMs) stage.animateTo(next, durationMs);
    else stage.show(next);
  };

  const onDown = (event: PointerEvent) => {
    if (event.button !== 0) return;
    stage.hold();
    fingers.set(event.pointerId, fromCenter(event));
    trail = [];
    if (fingers.size > 1) return;
    start = fromCenter(event);
    isMoving = false;
  };

  const onMove = (event: PointerEvent) => {
    if (!fingers.has(event.pointerId)) return;
    const before = [...fingers.values()];
    fingers.set(event.pointerId, fromCenter(event));
    const now = [...fingers.values()];
    const [from, to] = [middleOf(before), middleOf(now)];
    if (!isMoving) {
      if (start && fingers.size === 1 && Math.hypot(to.x - start.x, to.y - start.y) < SLOP) return;
      isMoving = true;
      // The map follows the finger also beyond its frame.
      frame.setPointerCapture(event.pointerId);
    }
    if (fingers.size > 1) zoomBy(Math.log2(spreadOf(now) / (spreadOf(before) || 1)) || 0, to);
    stage.pan({ x: to.x - from.x, y: to.y - from.y });
    trail = [
      ...trail.filter(({ at }) => event.timeStamp - at < SPEED_OF_MS),
      { ...to, at: event.timeStamp },
    ];
  };

  const onUp = (event: PointerEvent) => {
    if (!fingers.delete(event.pointerId) || fingers.size > 0) {
      trail = [];
      return;
    }
    if (!isMoving) {
      stage.rest();
      return;
    }
    const [first, last] = [trail[0], trail.at(-1)];
    const took = first && last ? last.at - first.at : 0;
    const isThrown = took > 0 && last && event.timeStamp - last.at < SPEED_OF_MS;
    stage.glide(
      isThrown && first
        ? { x: (last.x - first.x) / took, y: (last.y - first.y) / took }
        : { x: 0, y: 0 },
    );
  };

  /** A pin that was dragged along is not pressed; one that is pressed by a key has no `detail`. */
  const onClick = (event: MouseEvent) => {
    if (isMoving && event.detail > 0) event.stopPropagation();
    isMoving = false;
  };

  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    const pixels = event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? 20 : 1);
    // Two fingers on a touchpad send many small steps, a wheel few large ones.
    zoomBy(-pixels / (event.ctrlKey ? 100 : 400), fromCenter(event));
    clearTimeout(wheelEnds);
    wheelEnds = setTimeout(() => stage.rest(), STEP_MS);
  };

  const onDoubleClick = (event: MouseEvent) => zoomBy(1, fromCenter(event), STEP_MS);

  const onKey = (event: KeyboardEvent) => {
    const { camera } = stage;
    const arrow = ARROWS[event.key];
    const levels = { '+': 1, '=': 1, '-': -1 }[event.key];
    if (!camera || !(arrow || levels)) return;
    event.preventDefault();
    if (levels) zoomBy(levels, { x: 0, y: 0 }, STEP_MS);
    if (arrow) stage.pan(arrow, STEP_MS);
  };

  const listeners = {
    pointerdown: onDown,
    pointermove: onMove,
    pointerup: onUp,
    pointercancel: onUp,
    dblclick: onDoubleClick,
    keydown: onKey,
  };
  const entries = Object.entries(listeners) as [string, EventListener][];
  entries.forEach(([type, listener]) => frame.addEventListener(type, listener));
  frame.addEventListener('wheel', onWheel, { passive: false });
  frame.addEventListener('click', onClick, { capture: true });
  return () => {
    clearTimeout(wheelEnds);
    entries.forEach(([type, listener]) => frame.removeEventListener(type, listener));
    frame.removeEventListener('wheel', onWheel);
    frame.removeEventListener('click', onClick, { capture: true });
  };
}
