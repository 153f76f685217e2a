import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';

export const ORDER_TTL = 300_000;

interface StoredOrderId {
  id: string;
  /** When it was stored. */
  lastUpdate: number;
}

const isStoredOrderId = (value: unknown): value is StoredOrderId =>
  isRecord(value) && typeof value.id === 'string' && typeof value.lastUpdate === 'number';

/** The record, unless it is too old to be of use: then it goes. */
function readValid(): StoredOrderId | null {
  const stored = readStored<StoredOrderId | null>(StorageKeys.ORDER_ID, isStoredOrderId, null);
  if (!stored || stored.lastUpdate >= Date.now() - ORDER_TTL) return stored;
  forgetStoredOrderId();
  return null;
}

export const forgetStoredOrderId = (): void =>
  void WebLocalStorage.removeItem(StorageKeys.ORDER_ID);

/** The priced order that a cart which is opened again can go on with. */
export const getStoredOrderId = (): string | null => readValid()?.id ?? null;

/** Whether a price still holds. An id that is new here is stored: its time begins now. */
export function isTovarOrderValid(id?: string | null): boolean {
  const stored = readStored<StoredOrderId | null>(StorageKeys.ORDER_ID, isStoredOrderId, null);
  if (!id || id === stored?.id) return readValid() !== null;
  WebLocalStorage.setItem(StorageKeys.ORDER_ID, { id, lastUpdate: Date.now() });
  return true;
}
