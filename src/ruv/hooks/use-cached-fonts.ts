import { useEffect, useState } from 'react';

import { isFontLoaded, loadFonts } from '@/platform/fonts';

import type { FontMap } from '../themes/shared/cached-fonts';

const NO_FONTS: FontMap = {};

/** True while the fonts are not ready. */
export function useCachedFonts(fonts: FontMap = NO_FONTS): boolean {
  const [finished, setFinished] = useState<FontMap | undefined>(undefined);
  useEffect(() => {
    if (finished === fonts) return;
    const finish = () => setFinished(fonts);
    loadFonts(fonts).then(finish, finish);
  }, [fonts, finished]);
  return finished !== fonts || !Object.keys(fonts).every((family) => isFontLoaded(family));
}
