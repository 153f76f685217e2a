import type { isFontLoaded as isLoaded, loadFonts as load } from './index';

const known = new Set<string>();

/**
 * No screen waits for a font: a browser draws the texts anew when it comes. It is asked for at once,
 * so that it is mostly there before the first text, which would otherwise change its length.
 */
export const loadFonts: typeof load = async (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    if (known.has(family)) continue;
    known.add(family);
    const font = new FontFace(family, `url("${String(file)}")`);
    document.fonts.add(font);
    font.load().catch(() => {});
  }
};

export const isFontLoaded: typeof isLoaded = (family) => known.has(family);
