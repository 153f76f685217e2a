import type { MotionReading, MotionSensor, MotionSensorName } from './index';

type Axes = Omit<MotionReading, 'timestamp'>;

const GRAVITY = 9.80665;
const LONGEST_WAIT_MS = 500;

const toAxes = (x?: number | null, y?: number | null, z?: number | null): Axes | null =>
  typeof x === 'number' ? { x, y: y ?? 0, z: z ?? 0 } : null;

const scale = (axes: Axes | null, factor: number): Axes | null =>
  axes && { x: axes.x * factor, y: axes.y * factor, z: axes.z * factor };

const readAcceleration = ({ accelerationIncludingGravity: a }: DeviceMotionEvent) =>
  scale(toAxes(a?.x, a?.y, a?.z), 1 / GRAVITY);

const readRotation = ({ rotationRate: r }: DeviceMotionEvent) =>
  scale(toAxes(r?.alpha, r?.beta, r?.gamma), Math.PI / 180);

/** A browser reports all motion in one event, sixty times a second, in units of its own. */
function createSensor(read: (event: DeviceMotionEvent) => Axes | null): MotionSensor {
  const watch: MotionSensor['watch'] = (intervalMs, onReading) => {
    let latest: MotionReading | undefined;
    const listen = (event: DeviceMotionEvent) => {
      const axes = read(event);
      if (axes) latest = { ...axes, timestamp: event.timeStamp / 1000 };
    };
    const timer = setInterval(() => {
      if (latest) onReading(latest);
    }, intervalMs);
    window.addEventListener('devicemotion', listen);
    return () => {
      clearInterval(timer);
      window.removeEventListener('devicemotion', listen);
    };
  };
  return {
    requestPermission: () => Promise.resolve('DeviceMotionEvent' in window),
    /** A computer has the event, but nothing ever comes. */
    isAvailable: () =>
      new Promise((resolve) => {
        const end = (isThere: boolean) => {
          clearTimeout(limit);
          window.removeEventListener('devicemotion', listen);
          resolve(isThere);
        };
        const listen = (event: DeviceMotionEvent) => {
          if (read(event)) end(true);
        };
        const limit = setTimeout(() => end(false), LONGEST_WAIT_MS);
        window.addEventListener('devicemotion', listen);
      }),
    watch,
  };
}

export const motionSensors: Record<MotionSensorName, MotionSensor> = {
  accelerometer: createSensor(readAcceleration),
  gyroscope: createSensor(readRotation),
};
