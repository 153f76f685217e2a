import type { ImageProps } from 'react-native';

import { useAppTakeover } from '@/state/app-takeover';
import type { AppTakeoverSectionSettings } from '@/state/app-takeover/config';

/** How a seasonal campaign dresses one tile. */
export interface TileTakeover {
  /** The campaign sells this product. */
  isProduct: boolean;
  section?: AppTakeoverSectionSettings;
  fontFamily?: string;
}

export const toImageSource = (asset: unknown) => asset as ImageProps['source'] | undefined;

/** Nothing for a tile that keeps its usual look. */
export function useTileTakeover(id: string | undefined): TileTakeover | undefined {
  const { menu, pdp, fontFamily } = useAppTakeover();
  if (!id) return undefined;
  const section = menu?.targetSectionIds?.[id];
  const isProduct = Boolean(pdp?.targetMenuItemIds?.[id]);
  return section || isProduct ? { isProduct, section, fontFamily } : undefined;
}
