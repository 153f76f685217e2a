import { OTHER_STORES_PREFIX } from '@/platform/browser-entries';

const KEY = `${OTHER_STORES_PREFIX}device-id`;

/** A browser has no device id: one is drawn at the first visit and kept. */
export function readDeviceId(): string {
  const drawn = crypto.randomUUID().replaceAll('-', '').slice(0, 16);
  try {
    const stored = localStorage.getItem(KEY);
    if (!stored) localStorage.setItem(KEY, drawn);
    return stored || drawn;
  } catch {
    return drawn;
  }
}
