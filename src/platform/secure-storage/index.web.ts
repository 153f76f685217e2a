import { OTHER_STORES_PREFIX } from '@/platform/browser-entries';

import type { SecureStorage } from './index';

const PREFIX = `${OTHER_STORES_PREFIX}secure:`;
const DATABASE = 'velkaro-keys';

/**
 * A browser has no key store for texts, but keeps a cryptographic key that scripts can use and not
 * read: values are stored encrypted with it.
 */
let keyPromise: Promise<CryptoKey> | undefined;

function openKey(): Promise<CryptoKey> {
  keyPromise ??= new Promise<CryptoKey>((resolve, reject) => {
    const opening = indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
    opening.onerror = () => reject(opening.error ?? new Error('The key store does not open'));
    opening.onsuccess = () => {
      const database = opening.result;
      const reading = database.transaction('keys').objectStore('keys').get('main');
      reading.onerror = () => reject(reading.error ?? new Error('The key can not be read'));
      reading.onsuccess = () => {
        if (reading.result) return resolve(reading.result as CryptoKey);
        crypto.subtle
          .generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
          .then((key) => {
            const writing = database.transaction('keys', 'readwrite');
            writing.objectStore('keys').put(key, 'main');
            writing.oncomplete = () => resolve(key);
            writing.onerror = () => reject(writing.error ?? new Error('The key was not kept'));
          }, reject);
      };
    };
  });
  return keyPromise;
}

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

async function encrypt(value: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = new TextEncoder().encode(value);
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await openKey(), data);
  return `${toText(iv)}.${toText(new Uint8Array(sealed))}`;
}

async function decrypt(text: string): Promise<string> {
  const [iv = '', data = ''] = text.split('.');
  const algorithm = { name: 'AES-GCM', iv: toBytes(iv) };
  const opened = await crypto.subtle.decrypt(algorithm, await openKey(), toBytes(data));
  return new TextDecoder().decode(opened);
}

let writes: Promise<void> = Promise.resolve();
function inOrder(write: () => Promise<void> | void): Promise<void> {
  writes = writes.catch(() => undefined).then(write);
  return writes;
}

export const secureStorage: SecureStorage = {
  async loadAll() {
    const names = Object.keys(localStorage).filter((name) => name.startsWith(PREFIX));
    const entries: Record<string, string> = {};
    for (const name of names) {
      try {
        entries[name.slice(PREFIX.length)] = await decrypt(localStorage.getItem(name) ?? '');
      } catch {
        // Sealed with a key that is gone: nobody can read it any more.
        localStorage.removeItem(name);
      }
    }
    return entries;
  },
  setItem: (key, value) =>
    inOrder(async () => localStorage.setItem(PREFIX + key, await encrypt(value))),
  removeItem: (key) => inOrder(() => localStorage.removeItem(PREFIX + key)),
};
