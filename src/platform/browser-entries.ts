/**
 * On a phone the device store, the small synchronous stores and the key store are separate; a
 * browser has one for all. Entries that aren't the device store's carry this prefix, so that
 * clearing it leaves them alone.
 */
export const OTHER_STORES_PREFIX = 'velkaro-';
