import iconFont from './icons/MaterialIcons.ttf';

/** Font files by family name. */
export type FontMap = Record<string, number | string>;

export const ICON_FONT_FAMILY = 'MaterialIcons';

export const sharedCachedFonts: FontMap = { [ICON_FONT_FAMILY]: iconFont };
