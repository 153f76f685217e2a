/** The display face of the seasonal campaign; the theme loads it, the campaign's screens name it. */
export const TAKEOVER_FONT_FAMILY = 'Reefton-Display';
