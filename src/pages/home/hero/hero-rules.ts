/** Of 255: what is darker needs light words. */
const DARK = 0x77;
const TALL = 0.625;
const TALLEST = 1.5;

/** Whether words on that colour of content have to be light, by how bright it looks. */
export function isDarkColor(color: string | null | undefined): boolean {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(color?.trim() ?? '')?.[1];
  if (!digits) return false;
  // "FFF" is short for "FFFFFF".
  const full = digits.length === 3 ? digits.replaceAll(/./g, '$&$&') : digits;
  const [red, green, blue] = [0, 2, 4].map((at) => Number.parseInt(full.slice(at, at + 2), 16));
  return Math.round(0.299 * red! + 0.587 * green! + 0.114 * blue!) < DARK;
}

/** How high a hero may be at most; one that isn't tall has no such limit. */
export const getMaxHeight = (width: number, height: number): number | undefined =>
  width && height && width / height < TALL ? width * TALLEST : undefined;
