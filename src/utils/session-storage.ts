export enum SessionStorageKeys {
  /** What the guest has typed into the sign-up form. */
  USER_FORM = 'TOVAR:USER_FORM',
  /** Another restaurant has been confirmed once; it isn't asked again. */
  HAS_SHOWN_STORE_CHANGE_DIALOG = 'TOVAR:HAS_SHOWN_STORE_CHANGE_DIALOG',
}

const entries = new Map<string, unknown>();

/** Holds values until the app closes or the guest signs out; nothing of it reaches the device. */
export const WebSessionStorage = {
  getItem: <T = unknown>(key: SessionStorageKeys): T | null =>
    (entries.get(key) || null) as T | null,
  setItem: (key: SessionStorageKeys, value: unknown): void => void entries.set(key, value),
  removeItem: (key: SessionStorageKeys): void => void entries.delete(key),
  clearAll: (): void => entries.clear(),
};
