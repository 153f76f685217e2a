import { MarkerTypes } from './marker-types';

/** By the label that a guest gives an address. */
export const ALIAS_MARKER_MAP: Readonly<Record<string, MarkerTypes>> = {
  Home: MarkerTypes.Destination,
  Work: MarkerTypes.DeliveryWork,
  Other: MarkerTypes.DeliveryLocation,
};

export const getMarkerTypeForAlias = (alias?: string | null): MarkerTypes =>
  ALIAS_MARKER_MAP[alias ?? ''] ?? MarkerTypes.DeliveryLocation;
