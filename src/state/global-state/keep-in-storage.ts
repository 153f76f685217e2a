import type { Store } from '@reduxjs/toolkit';

import { WebLocalStorage, type StorageKeys } from '@/utils/local-storage';

type Selectors<State> = Partial<Record<StorageKeys, (state: State) => unknown>>;

/**
 * Keeps parts of the state across runs. What changes in one go reaches the device in one write, so
 * that an app killed in between finds all of it or nothing: a line without its reward, or twice in
 * the cart, would cost the guest money.
 */
export function keepInStorage<State>(store: Store<State>, selectors: Selectors<State>): void {
  const read = () => {
    const state = store.getState();
    return Object.entries(selectors).map(([key, select]) => [key, select(state)] as const);
  };
  let kept = new Map(read());
  let isDue = false;

  const write = () => {
    isDue = false;
    const current = read();
    // Right after a start the state holds what storage has just given.
    const changed = current.filter(
      ([key, value]) => value !== kept.get(key) && value !== WebLocalStorage.getItem(key),
    );
    kept = new Map(current);
    if (changed.length > 0) WebLocalStorage.setItems(Object.fromEntries(changed));
  };

  store.subscribe(() => {
    if (isDue) return;
    isDue = true;
    void Promise.resolve().then(write);
  });
}
