import { useEffect, useRef } from 'react';

import { motionSensors, type MotionReading, type MotionSensorName } from '@/platform/motion';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { appMessages } from './messages';

const UPDATE_INTERVAL_MS = 100;
const SENSORS: readonly MotionSensorName[] = ['accelerometer', 'gyroscope'];

export type SensorSwitches = Partial<Record<MotionSensorName, boolean | null>>;

export async function checkSensorsAvailability(): Promise<boolean> {
  const { accelerometer, gyroscope } = motionSensors;
  // Both are asked for, whatever the first answer is.
  const permissions = [
    await accelerometer.requestPermission(),
    await gyroscope.requestPermission(),
  ];
  if (permissions.includes(false)) return false;
  const available = await Promise.all([accelerometer.isAvailable(), gyroscope.isAvailable()]);
  return !available.includes(false);
}

interface Options {
  handlePostMessageToIframe: (message: string) => void;
}

/** Sends a campaign's page how the phone moves. Nothing of the screen is drawn again for it. */
export function useSensors({ handlePostMessageToIframe }: Options) {
  const isClosed = useRef(false);
  const readings = useRef<Record<MotionSensorName, MotionReading | null>>({
    accelerometer: null,
    gyroscope: null,
  });
  const running = useRef(new Map<MotionSensorName, () => void>());

  const stop = useStableCallback((sensor: MotionSensorName) => {
    running.current.get(sensor)?.();
    running.current.delete(sensor);
  });

  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      SENSORS.forEach(stop);
    };
  }, [stop]);

  const start = (sensor: MotionSensorName) => {
    if (isClosed.current || running.current.has(sensor)) return;
    try {
      const end = motionSensors[sensor].watch(UPDATE_INTERVAL_MS, (reading) => {
        readings.current[sensor] = reading;
        handlePostMessageToIframe(appMessages.sensorData(JSON.stringify(readings.current)));
      });
      running.current.set(sensor, end);
    } catch {
      handlePostMessageToIframe(appMessages.sensorsAvailability(false));
    }
  };

  const startStopSensors = (switches: SensorSwitches) => {
    for (const sensor of SENSORS) {
      const isOn = switches[sensor];
      if (isOn === true) start(sensor);
      if (isOn === false) stop(sensor);
    }
  };

  return { startStopSensors, checkSensorsAvailability };
}
