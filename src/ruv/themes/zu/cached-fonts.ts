/*
 * Maps font family names to the brand's bundled font files, on top of the fonts that brands share;
 * styles must use these exact names to get the faces.
 */
import { sharedCachedFonts, type FontMap } from '../shared/cached-fonts';

import takeoverFont from './fonts/Reefton.otf';
import boldFont from './fonts/TesselBold.ttf';
import regularFont from './fonts/TesselRegular.ttf';
import sansFont from './fonts/TesselRegularSans.ttf';
import { TAKEOVER_FONT_FAMILY } from './takeover-font';

/**
 * Brand entries come after the spread, so they win over a shared font of the same name.
 */
export const zuCachedFonts: FontMap = {
  ...sharedCachedFonts,
  'Tessel-Bold': boldFont,
  'Tessel-Regular': regularFont,
  'Tessel-RegularSans': sansFont,
  [TAKEOVER_FONT_FAMILY]: takeoverFont,
};
