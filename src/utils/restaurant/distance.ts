/** Distances are in miles everywhere; other units are for display and for the gateway's radii. */
export const EARTH_RADIUS_METERS = 6_378_137;
export const METERS_PER_MILE = 1609.34;
export const DEGREES_PER_PI = 180;

export const convertMilesToKilometers = (miles: number): number => miles * 1.60934;
export const convertMilesToMeters = (miles: number): number =>
  convertMilesToKilometers(miles) * 1000;
export const convertMilesToFeet = (miles: number): number => miles * 5280;

interface Point {
  latitude: number;
  longitude: number;
}

const toRadians = (degrees: number) => (degrees * Math.PI) / DEGREES_PER_PI;

/** The way over the globe's surface. */
export function coordinateDistance(from: Point, to: Point, inMiles = true): number {
  const acrossLatitudes = Math.sin(toRadians(to.latitude - from.latitude) / 2) ** 2;
  const acrossLongitudes = Math.sin(toRadians(to.longitude - from.longitude) / 2) ** 2;
  const h =
    acrossLatitudes +
    Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude)) * acrossLongitudes;
  const meters = EARTH_RADIUS_METERS * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
  return inMiles ? meters / METERS_PER_MILE : meters;
}

interface MaybePosition {
  lat?: number | null;
  lng?: number | null;
}

/** 0 when either position isn't known. */
export function milesBetweenCoordinates(from: MaybePosition, to: MaybePosition): number {
  if (!from.lat || !from.lng || !to.lat || !to.lng) return 0;
  return coordinateDistance(
    { latitude: from.lat, longitude: from.lng },
    { latitude: to.lat, longitude: to.lng },
  );
}

/** An exact half goes up, also where the binary number lies a hair below it. */
function round(value: number, decimals: number): string {
  const factor = 10 ** decimals;
  return (Math.floor(Number((value * factor).toPrecision(12)) + 0.5) / factor).toFixed(decimals);
}

interface Unit {
  amount: number;
  text: string;
}

const readableDistance = (large: Unit, small: Unit): string =>
  large.amount < 0.1
    ? `${round(small.amount, 0)} ${small.text}`
    : `${round(large.amount, large.amount >= 10 ? 0 : 1)} ${large.text}`;

export const readableImperialDistance = (miles: number, milesText: string, feetText: string) =>
  readableDistance(
    { amount: miles, text: milesText },
    { amount: convertMilesToFeet(miles), text: feetText },
  );

export const readableMetricDistance = (miles: number, kilometersText: string, metersText: string) =>
  readableDistance(
    { amount: convertMilesToKilometers(miles), text: kilometersText },
    { amount: convertMilesToMeters(miles), text: metersText },
  );

type FormatUnit = (message: { id: 'miles' | 'feet' | 'kilometers' | 'meters' }) => string;

export function readableDistanceFromStore(
  miles: number,
  countryCode: string,
  formatMessage: FormatUnit,
): string {
  const isImperial = countryCode === 'US' || countryCode === 'GB';
  return isImperial
    ? readableImperialDistance(miles, formatMessage({ id: 'miles' }), formatMessage({ id: 'feet' }))
    : readableMetricDistance(
        miles,
        formatMessage({ id: 'kilometers' }),
        formatMessage({ id: 'meters' }),
      );
}
