import { useEffect, useState } from 'react';

import { getApiKey } from '@/utils/environment';

import { geolocationLibraryIsLoaded, loadGeolocationLibrary } from './device';

/** Loads what the maps need, where the device hasn't brought it along. */
export function useGoogleGeolocationLibrary() {
  const [libraryLoaded, setLibraryLoaded] = useState(geolocationLibraryIsLoaded);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);

  const [demandLibrary] = useState(() => async () => {
    if (geolocationLibraryIsLoaded()) return;
    setLoading(true);
    const key = getApiKey({ key: 'googleMapsWeb', disallowEnvPickerValue: true });
    await loadGeolocationLibrary(key).catch(() => setError(true));
    setLibraryLoaded(geolocationLibraryIsLoaded());
    setLoading(false);
  });
  useEffect(() => void demandLibrary(), [demandLibrary]);

  return { demandLibrary, error, libraryLoaded, loading };
}
