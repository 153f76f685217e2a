import { useEffect, useState } from 'react';

import { HiddenEnvItem } from '@/components/diagnostics/env-item';
import { showAlert } from '@/platform/alert';
import { deviceStorage } from '@/platform/device-storage';
import { Button } from '@/ruv/components/button';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** The next start asks for the language again, or takes the phone's. */
export const clearLocaleStorage = () =>
  WebLocalStorage.clear({
    excludeKeys: Object.values(StorageKeys).filter((key) => key !== StorageKeys.LANGUAGE),
  });

const alertFailure = (title: string) => showAlert({ title, buttons: [{ text: 'OK' }] });

/** Only the device forgets the entry: the running app goes on with what it has in memory. */
const removeFromDevice = (key: string) =>
  deviceStorage.removeItem(key).catch(() => alertFailure(`failed to remove ${key}`));

/** What is kept on this device, as it was when the section was opened. */
export function LocalStorageItems() {
  const [entries, setEntries] = useState<Record<string, unknown>>({});
  useEffect(() => {
    WebLocalStorage.getAll().then(setEntries, () =>
      alertFailure('failed to get local storage data'),
    );
  }, []);
  return (
    <>
      <Button size="sm" onPress={clearLocaleStorage}>
        Clear Has Shown Locale Selector Storage
      </Button>
      {Object.entries(entries).map(([key, value]) => (
        <HiddenEnvItem
          key={key}
          envKey={key}
          value={JSON.stringify(value)}
          action={
            <Button
              size="sm"
              variant="ghost"
              aria-label={`Remove ${key}`}
              onPress={() => void removeFromDevice(key)}
            >
              Remove
            </Button>
          }
        />
      ))}
    </>
  );
}
