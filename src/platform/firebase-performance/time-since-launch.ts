interface PhonePerformance {
  /** Milliseconds on the clock of `performance.now()`, which on a phone runs since its own start. */
  rnStartupTiming?: { startTime?: number | null };
}

/** Milliseconds since the system began to start the app; undefined where it took no note. */
export function timeSinceLaunch(): number | undefined {
  const launchedAt = (performance as PhonePerformance).rnStartupTiming?.startTime;
  return launchedAt ? performance.now() - launchedAt : undefined;
}
