import { useState } from 'react';

import { deepEqual } from '@/utils/equality';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

export interface VehicleDescription {
  value: string;
  hasError: boolean;
}

const readStoredDescription = (): string => {
  const stored = WebLocalStorage.getItem<unknown>(StorageKeys.VEHICLE_DESCRIPTION);
  return typeof stored === 'string' ? stored : '';
};

const saveVehicleDescription = (text: string): void =>
  void WebLocalStorage.setItem(StorageKeys.VEHICLE_DESCRIPTION, text);

/** By what the restaurant finds the guest's car; a saved one is there for the next orders. */
export function useVehicleDescription() {
  const [vehicleDescription, hold] = useState<VehicleDescription>(() => ({
    value: readStoredDescription(),
    hasError: false,
  }));
  const setVehicleDescription = useStableCallback(
    ({ value, hasError = false }: { value: string; hasError?: boolean }): void =>
      hold((held) => {
        const next = { value, hasError };
        return deepEqual(held, next) ? held : next;
      }),
  );
  return { vehicleDescription, setVehicleDescription, saveVehicleDescription };
}
