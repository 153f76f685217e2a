import { Accelerometer, Gyroscope } from 'expo-sensors';

/** Along the three axes: in multiples of gravity, or in radians a second. */
export interface MotionReading {
  x: number;
  y: number;
  z: number;
  timestamp: number;
}

export interface MotionSensor {
  requestPermission: () => Promise<boolean>;
  isAvailable: () => Promise<boolean>;
  /** Gives what ends it; throws when the sensor can't be heard. */
  watch: (intervalMs: number, onReading: (reading: MotionReading) => void) => () => void;
}

const toSensor = (sensor: typeof Accelerometer | typeof Gyroscope): MotionSensor => ({
  requestPermission: async () => (await sensor.requestPermissionsAsync()).granted,
  isAvailable: () => sensor.isAvailableAsync(),
  watch: (intervalMs, onReading) => {
    sensor.setUpdateInterval(intervalMs);
    const subscription = sensor.addListener(onReading);
    return () => subscription.remove();
  },
});

export type MotionSensorName = 'accelerometer' | 'gyroscope';

export const motionSensors: Record<MotionSensorName, MotionSensor> = {
  accelerometer: toSensor(Accelerometer),
  gyroscope: toSensor(Gyroscope),
};
