import type { MapPoint } from '@/platform/map/types';

/** The middle of each market. */
const START_POSITIONS: Record<string, MapPoint & { zoom: number }> = {
  CA: { lat: 49.76773, lng: -96.8097, zoom: 4 },
  US: { lat: 39.8283459, lng: -98.5794797, zoom: 4 },
};
const ELSEWHERE = { lat: 44.967243, lng: -103.771556, zoom: 4 };

export const getStartPosition = (region: string | undefined) =>
  START_POSITIONS[region ?? ''] ?? ELSEWHERE;

/** A whole country, in degrees. */
export const defaultLatDelta = 45.03923;
export const defaultLongDelta = 61.276;
