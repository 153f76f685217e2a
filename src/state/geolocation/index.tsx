import { useCallback, useEffect, useState, type ReactNode } from 'react';

import { updateUserLocationPermissionStatus } from '@/state/amplitude/identity';
import { createStrictContext } from '@/utils/create-strict-context';
import { deepEqual } from '@/utils/equality';
import {
  checkIfLocationPermissionIsPreapproved,
  determinePermissionsFromGetCurrentPositionErrorCode,
  GeolocationPermissionStates,
  getUsersCurrentPosition,
  isKnownPermissionState,
  PermissionState,
  promptUserForLocationPermission,
  type Coordinates,
} from '@/utils/geolocation/device';
import { useDebouncedEffectOnUpdates } from '@/utils/hooks/use-debounced-effect-on-updates';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useUpdateOnAppStateChange } from '@/utils/hooks/use-update-on-app-state-change';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { usePlaceIdDetails } from './use-place-id-details';

const { CHECKING, DENIED, GRANTED, PROMPT } = GeolocationPermissionStates;
const READ_AFTER_MS = 1000;

export enum CoordinateTypes {
  USER,
  MANUAL,
  SEARCH_THIS_AREA,
}

type MaybeCoordinates = Coordinates | null;

interface UserPosition {
  coordinates: MaybeCoordinates;
  /** When the coordinates last changed. */
  timestamp: number | null;
}

interface GeolocationValue {
  loadCurrentPosition: () => void;
  loadingUserCoordinates: boolean;
  loadCurrentPositionAsync: () => Promise<Coordinates | undefined>;
  updateManualCoordinates: (address: string, placeId: string) => Promise<MaybeCoordinates>;
  setUserCoordinates: (coordinates: MaybeCoordinates) => void;
  manualAddress: string;
  coordinatesAvailable: boolean;
  userCoordinates: MaybeCoordinates;
  manualCoordinates: MaybeCoordinates;
  searchThisAreaCoordinates: MaybeCoordinates;
  /** The map area being searched, else the address that was picked, else the device's position. */
  activeCoordinates: MaybeCoordinates;
  isPermissionPrompt: boolean;
  isPermissionChecking: boolean;
  isPermissionGranted: boolean;
  isPermissionDenied: boolean;
  isPermissionKnown: boolean;
  setCoordinatesManual: (change: { newCoords: Coordinates }) => void;
  setManualAddress: (address: string) => void;
  setPermissionChecking: () => void;
  setPermissionDenied: () => void;
  setPermissionPrompt: () => void;
  setSearchThisAreaCoordinates: (coordinates: MaybeCoordinates) => void;
  resetCoordinatesUser: () => void;
  resetCoordinatesManual: () => void;
  resetCoordsAndLoadCurrentPosition: () => void;
  isLoadingPermission: boolean;
  lastUserCoordinateTimestamp: number | null;
  coordinatesType: CoordinateTypes | null;
  getCoordinatesByPriority: (first?: CoordinateTypes) => MaybeCoordinates;
}

export const [GeolocationContext, useGeolocation] =
  createStrictContext<GeolocationValue>('GeolocationContext');

export function GeolocationProvider({ children }: { children: ReactNode }) {
  const [isLoadingPermission, setIsLoadingPermission] = useState(false);
  const [permission, setPermission] = useState(PROMPT);
  const [loadingUserCoordinates, setLoadingUserCoordinates] = useState(false);
  const [user, setUser] = useState<UserPosition>({ coordinates: null, timestamp: null });
  const [manualAddress, setManualAddress] = useState('');
  const [manualCoordinates, setManualCoordinates] = useState<MaybeCoordinates>(null);
  const [searchThisAreaCoordinates, setSearchThisAreaCoordinates] =
    useState<MaybeCoordinates>(null);
  const [coordinatesType, setCoordinatesType] = useState<CoordinateTypes | null>(null);
  const userCoordinates = user.coordinates;
  const getPlaceDetails = usePlaceIdDetails();

  /** Every road to a permission state leads here, so that the guest's profile knows it too. */
  const updatePermissionState = useCallback((state: GeolocationPermissionStates) => {
    void updateUserLocationPermissionStatus();
    setPermission(state);
  }, []);

  const checkLocationPermission = useCallback(async () => {
    emitEvent(EventName.LOCATION_PERMISSION_CHECK_START);
    setIsLoadingPermission(true);
    updatePermissionState(await checkIfLocationPermissionIsPreapproved());
    setIsLoadingPermission(false);
    emitEvent(EventName.LOCATION_END);
  }, [updatePermissionState]);

  const requestLocationPermission = async () => {
    emitEvent(EventName.LOCATION_PERMISSION_REQUEST_START);
    setIsLoadingPermission(true);
    try {
      const known = await checkIfLocationPermissionIsPreapproved();
      updatePermissionState(
        isKnownPermissionState(known) ? known : await promptUserForLocationPermission(),
      );
    } catch {
      updatePermissionState(DENIED);
    }
    setIsLoadingPermission(false);
    emitEvent(EventName.LOCATION_END);
  };

  // oxlint-disable-next-line react/set-state-in-effect -- the device is asked once there is a screen
  useEffect(() => void checkLocationPermission(), [checkLocationPermission]);
  const checkWhenActive = useCallback(
    (state: string) => {
      if (state === 'active') void checkLocationPermission();
    },
    [checkLocationPermission],
  );
  useUpdateOnAppStateChange(checkWhenActive);

  const applyUserCoordinates = useCallback((coordinates: Coordinates) => {
    const timestamp = Date.now();
    setCoordinatesType(CoordinateTypes.USER);
    setUser((held) =>
      deepEqual(held.coordinates, coordinates) ? held : { coordinates, timestamp },
    );
  }, []);
  const setUserCoordinates = useCallback(
    (coordinates: MaybeCoordinates) => setUser((held) => ({ ...held, coordinates })),
    [],
  );

  const applyManualCoordinates = useCallback((coordinates: Coordinates) => {
    setCoordinatesType(CoordinateTypes.MANUAL);
    setManualCoordinates((held) => (deepEqual(held, coordinates) ? held : coordinates));
  }, []);

  const loadCurrentPositionAsync = useCallback(async () => {
    emitEvent(EventName.LOCATION_LOAD_START);
    try {
      const position = await getUsersCurrentPosition();
      // The Gulf of Guinea has no restaurant: a zero is a device that doesn't know.
      if (!position.lat || !position.lng) throw { code: PermissionState.DENIED };
      applyUserCoordinates(position);
      return position;
    } catch (error) {
      logger.error({ message: 'Error geolocating user', error });
      const { code } = (error ?? {}) as { code?: number };
      updatePermissionState(determinePermissionsFromGetCurrentPositionErrorCode(code));
      if (code === undefined) throw error;
      return undefined;
    } finally {
      setLoadingUserCoordinates(false);
      emitEvent(EventName.LOCATION_END);
    }
  }, [applyUserCoordinates, updatePermissionState]);

  useDebouncedEffectOnUpdates(
    () => {
      if (loadingUserCoordinates) loadCurrentPositionAsync().catch(noop);
    },
    READ_AFTER_MS,
    [loadingUserCoordinates, userCoordinates, manualCoordinates],
  );

  const loadCurrentPosition = useCallback(() => {
    if (permission === GRANTED) setLoadingUserCoordinates(true);
  }, [permission]);

  const resetCoordinatesUser = useCallback(() => {
    setCoordinatesType(null);
    setLoadingUserCoordinates(true);
  }, []);
  const resetCoordinatesManual = useCallback(() => {
    setCoordinatesType(null);
    setManualAddress('');
    setManualCoordinates(null);
  }, []);

  // With the permission itself, lest anybody take the last known place for the present one.
  const [lastPermission, setLastPermission] = useState(permission);
  if (permission !== lastPermission) {
    setLastPermission(permission);
    if (permission === GRANTED) setLoadingUserCoordinates(true);
  }
  useEffectOnUpdates(() => {
    if (permission === DENIED && userCoordinates) resetCoordinatesUser();
    if (permission === CHECKING) void requestLocationPermission();
  }, [permission]);

  const resetCoordsAndLoadCurrentPosition = useCallback(() => {
    resetCoordinatesUser();
    resetCoordinatesManual();
    setSearchThisAreaCoordinates(null);
  }, [resetCoordinatesUser, resetCoordinatesManual]);

  const updateManualCoordinates = useCallback(
    async (address: string, placeId: string) => {
      if (!address) {
        resetCoordinatesManual();
        return null;
      }
      setManualAddress(address);
      const details = await getPlaceDetails(placeId);
      if (!details) return null;
      applyManualCoordinates(details.coordinates);
      return details.coordinates;
    },
    [applyManualCoordinates, getPlaceDetails, resetCoordinatesManual],
  );

  const getCoordinatesByPriority = useCallback(
    (first?: CoordinateTypes) => {
      const byType = {
        [CoordinateTypes.USER]: userCoordinates,
        [CoordinateTypes.MANUAL]: manualCoordinates,
        [CoordinateTypes.SEARCH_THIS_AREA]: searchThisAreaCoordinates,
      };
      const preferred = first === undefined ? null : byType[first];
      return preferred ?? userCoordinates ?? manualCoordinates ?? searchThisAreaCoordinates;
    },
    [userCoordinates, manualCoordinates, searchThisAreaCoordinates],
  );

  const setCoordinatesManual = useCallback(
    ({ newCoords }: { newCoords: Coordinates }) => applyManualCoordinates(newCoords),
    [applyManualCoordinates],
  );
  const setPermissionPrompt = useCallback(
    () => updatePermissionState(PROMPT),
    [updatePermissionState],
  );
  const setPermissionChecking = useCallback(
    () => updatePermissionState(CHECKING),
    [updatePermissionState],
  );
  const setPermissionDenied = useCallback(
    () => updatePermissionState(DENIED),
    [updatePermissionState],
  );

  const activeCoordinates = searchThisAreaCoordinates ?? manualCoordinates ?? userCoordinates;
  const value = useMemoAll<GeolocationValue>({
    loadCurrentPosition,
    loadingUserCoordinates,
    loadCurrentPositionAsync,
    updateManualCoordinates,
    setUserCoordinates,
    manualAddress,
    coordinatesAvailable: Boolean(activeCoordinates),
    userCoordinates,
    manualCoordinates,
    searchThisAreaCoordinates,
    activeCoordinates,
    isPermissionPrompt: permission === PROMPT,
    isPermissionChecking: permission === CHECKING,
    isPermissionGranted: permission === GRANTED,
    isPermissionDenied: permission === DENIED,
    isPermissionKnown: isKnownPermissionState(permission),
    setCoordinatesManual,
    setManualAddress,
    setPermissionChecking,
    setPermissionDenied,
    setPermissionPrompt,
    setSearchThisAreaCoordinates,
    resetCoordinatesUser,
    resetCoordinatesManual,
    resetCoordsAndLoadCurrentPosition,
    isLoadingPermission,
    lastUserCoordinateTimestamp: user.timestamp,
    coordinatesType,
    getCoordinatesByPriority,
  });
  return <GeolocationContext.Provider value={value}>{children}</GeolocationContext.Provider>;
}
