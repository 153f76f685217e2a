import {
  Brand,
  type RehydrateCartMutation,
  type RehydrateCartMutationVariables,
} from '@/generated/graphql-gateway';
import type { PriceOrderInput } from '@/generated/graphql-gateway/types';
import type { OfferDocument } from '@/state/loyalty/offers/types';
import { buildStoreAddress } from '@/state/order/price-order-input';
import type { ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';

import type { CartEntry } from '../cart-entry';
import { remappedCartForBackEnd } from '../gateway-input';
import { fillMissingSanityData, type FetchCombo } from './fill-missing-data';
import { mergeCartEntries, type GatewayLine } from './merge';
import { sanitizeCartEntries } from './sanitize';

export type RehydrateCart = (options: {
  variables: RehydrateCartMutationVariables;
}) => Promise<{ data?: RehydrateCartMutation | null }>;

/** The lines as another restaurant's till understands them. Fails when the gateway does. */
export async function rehydrateEntries({
  cartEntries,
  store,
  newStore,
  serviceMode,
  rehydrateCart,
  fetchCombo,
  cmsOffers,
}: {
  cartEntries: readonly CartEntry[];
  /** The restaurant that they were built for. */
  store: Pick<Store, 'number' | 'pos' | 'physicalAddress' | 'phoneNumber'>;
  newStore: Pick<Store, 'number'>;
  serviceMode: ServiceMode;
  rehydrateCart: RehydrateCart;
  fetchCombo: FetchCombo;
  cmsOffers: readonly OfferDocument[];
}): Promise<CartEntry[]> {
  const sanitized = sanitizeCartEntries(cartEntries);
  const input = {
    requestedAmountCents: 0,
    posVendor: store.pos?.vendor as PriceOrderInput['posVendor'],
    serviceMode,
    brand: Brand.ZU,
    cartEntries: remappedCartForBackEnd(sanitized),
    storeAddress: buildStoreAddress(store),
    storeId: store.number ?? '',
  };
  const { data } = await rehydrateCart({ variables: { storeId: newStore.number ?? '', input } });
  const built = data?.rehydrateCart?.cartEntries as readonly GatewayLine[] | null | undefined;
  if (!built) throw new Error('The gateway answered without a cart');
  return fillMissingSanityData({
    cartEntries: mergeCartEntries(built, sanitized, cmsOffers),
    fetchCombo,
  });
}
