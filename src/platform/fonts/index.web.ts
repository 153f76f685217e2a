import type { isFontLoaded as isLoaded, loadFonts as load } from './index';

const known = new Set<string>();

/**
 * A browser needs to know a font only: it fetches the file when a text first uses it, and draws the
 * text anew when the font is there. No screen has to wait for that.
 */
export const loadFonts: typeof load = async (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    if (known.has(family)) continue;
    known.add(family);
    document.fonts.add(new FontFace(family, `url("${String(file)}")`));
  }
};

export const isFontLoaded: typeof isLoaded = (family) => known.has(family);
