/**
 * Text patterns, animation times and layout sizes shared across the app.
 */
export const UUID_REGEX_STRING =
  '[0-9a-fA-F]{8}-[0-9a-fA-F]{4}-[0-9a-fA-F]{4}-[0-9a-fA-F]{4}-[0-9a-fA-F]{12}';
/**
 * With the g flag, test and exec go on from lastIndex, so on this shared object a call can depend
 * on the one before.
 */
export const GLOBAL_UUID_REGEX = new RegExp(UUID_REGEX_STRING, 'g');

/** Times in milliseconds. */
export const TRANSITION_ANIMATION_TIME_MS = 300;
export const APPROXIMATE_DRAWER_ACTION_SHEET_ANIMATION_TIME_MS = 400;

/** Widths in density-independent pixels. */
export const IPAD_ASPECT_RATIO = 0.5625;
export const WEB_APP_MAX_WIDTH = 768;
export const WEB_APP_MODAL_CONTENT_MAX_WIDTH = 564;
export const WEB_APP_CTA_MAX_WIDTH = 368;
export const WEB_EXTRA_SMALL_MAX_WIDTH = 384;
export const WEB_SMALL_MAX_WIDTH = 560;
export const WEB_APP_MAX_WIDTH_DESKTOP_LARGE = 1200;
