/** Halfway between black and white: what is darker needs light words. */
const DARK = 0x777777;
const TALL = 0.625;
const TALLEST = 1.5;

/** Whether words on that colour of content have to be light. */
export function isDarkColor(color: string | null | undefined): boolean {
  const digits = color?.replace('#', '') ?? '';
  // "FFF" is short for "FFFFFF".
  const full = digits.length === 3 ? digits.replaceAll(/./g, '$&$&') : digits;
  return /^[\da-f]+$/i.test(full) && Number.parseInt(full, 16) < DARK;
}

/** How high a hero may be at most; one that isn't tall has no such limit. */
export const getMaxHeight = (width: number, height: number): number | undefined =>
  width && height && width / height < TALL ? width * TALLEST : undefined;
