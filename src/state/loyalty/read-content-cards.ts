import { isListOf, isText, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** Which of marketing's cards the guest has seen in the inbox, as the device keeps it. */
export const getReadContentCardsFromLocalStorage = (): string[] =>
  readStored(StorageKeys.READ_CONTENT_CARDS, isListOf(isText), []);

const store = (ids: string[]) => WebLocalStorage.setItem(StorageKeys.READ_CONTENT_CARDS, ids);

export const setReadContentCardsInLocalStorage = (ids: readonly string[]): void =>
  void store([...new Set([...getReadContentCardsFromLocalStorage(), ...ids])]);

/** Keeps only those that are still of interest. */
export const removeExpiredContentCardsFromLocalStorage = (ids: readonly string[]): void =>
  void store(getReadContentCardsFromLocalStorage().filter((id) => ids.includes(id)));
