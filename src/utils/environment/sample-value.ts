/**
 * Keys and ids differ between deployments and never stand in the source. Until a deployment sets
 * its own, each place holds a sample of the right form, drawn from the place's name: no two are
 * alike, so a key that reaches the wrong service shows in a test.
 */
const ALPHABETS = {
  hex: '0123456789abcdef',
  digits: '0123456789',
  alphanumeric: 'abcdefghijklmnopqrstuvwxyz0123456789',
};

export function sampleValue(
  place: string,
  length: number,
  alphabet: keyof typeof ALPHABETS = 'alphanumeric',
): string {
  const letters = ALPHABETS[alphabet];
  let state = 2166136261;
  for (let at = 0; at < place.length; at += 1) {
    state = Math.imul(state ^ place.charCodeAt(at), 16777619) >>> 0;
  }
  let value = '';
  while (value.length < length) {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    value += letters[(state >>> 16) % letters.length];
  }
  return value;
}

export function sampleUuid(place: string): string {
  const hex = sampleValue(place, 32, 'hex');
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `4${hex.slice(13, 16)}`,
    `8${hex.slice(17, 20)}`,
    hex.slice(20),
  ].join('-');
}
