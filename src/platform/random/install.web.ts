/** Browsers have their own random source. */
export {};
