import { StoreLocatorActionType } from '@/state/store-locator/stores-state';

const ORDER = Object.values(StoreLocatorActionType);

/** What the guest has started and the next highlight answers. */
export class PendingActions {
  private readonly waiting = new Set<StoreLocatorActionType>();

  start(type: StoreLocatorActionType): void {
    this.waiting.add(type);
  }

  drop(type: StoreLocatorActionType): void {
    this.waiting.delete(type);
  }

  /** The most important one, which waits no longer. */
  take(): StoreLocatorActionType | undefined {
    const first = ORDER.find((type) => this.waiting.has(type));
    if (first) this.waiting.delete(first);
    return first;
  }
}
