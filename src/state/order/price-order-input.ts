import { Brand, Platform } from '@/generated/graphql-gateway/enums';
import type {
  AppliedOfferInput,
  AppliedRewardInput,
  DeliveryAddressInput,
  PriceDeliveryInput,
  PriceOrderInput,
  StoreAddressInput,
} from '@/generated/graphql-gateway/types';
import { priceForCartEntry, type CartEntry } from '@/state/cart/cart-entry';
import { remappedCartForBackEnd } from '@/state/cart/gateway-input';
import type { VendorConfigs } from '@/state/menu/pos-vendors';
import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';

type PricedStore = Pick<
  Store,
  'number' | 'posRestaurantId' | 'pos' | 'vatNumber' | 'physicalAddress' | 'phoneNumber'
>;

/** What the gateway must know to price a cart, beside its lines. */
export interface OrderOptions {
  store: PricedStore;
  serviceMode: ServiceMode;
  isStoreOpenAndAvailable: boolean;
  customerLocale: string;
  customerName?: string | null;
  cardType?: string | null;
  rewardsApplied?: readonly (AppliedRewardInput & { redemptionMethod?: unknown })[] | null;
  appliedOffers?: readonly AppliedOfferInput[] | null;
  requestedAmountCents: number;
  /** All below only for a delivery. */
  deliveryAddress?: DeliveryAddressInput | null;
  orderPhoneNumber?: string | null;
  customerPhoneNumber?: string | null;
  deliveryInstructions?: string | null;
  tipCents?: number | null;
}

export function buildStoreAddress({
  physicalAddress,
  phoneNumber,
}: Pick<Store, 'physicalAddress' | 'phoneNumber'>): StoreAddressInput {
  return {
    addressLine1: physicalAddress?.address1 ?? '',
    addressLine2: physicalAddress?.address2,
    city: physicalAddress?.city ?? '',
    country: physicalAddress?.country ?? '',
    zip: physicalAddress?.postalCode ?? '',
    state: physicalAddress?.stateProvince ?? '',
    phoneNumber: phoneNumber ?? '',
  };
}

export const buildCartInput = ({
  cartEntries,
  serviceMode,
  store,
}: {
  cartEntries: readonly CartEntry[];
  serviceMode: ServiceMode;
  store: PricedStore;
}): PriceOrderInput => ({
  storeAddress: buildStoreAddress(store),
  storeId: String(store.number),
  storePosId: store.posRestaurantId,
  brand: Brand.ZU,
  platform: Platform.APP,
  posVendor: store.pos?.vendor as PriceOrderInput['posVendor'],
  serviceMode,
  requestedAmountCents: cartEntries.reduce((sum, entry) => sum + priceForCartEntry(entry), 0),
  cartEntries: remappedCartForBackEnd(cartEntries),
  vatNumber: store.vatNumber,
});

const onlyFor = (vendor: string, configs: VendorConfigs | null | undefined): VendorConfigs => ({
  [vendor]: configs?.[vendor as keyof VendorConfigs],
});

/** Cuts the lines to what one make of till needs; without one named, it leaves them all. */
export function sanitizeCart(entries: readonly CartEntry[], vendor?: string | null): CartEntry[] {
  return entries.map((entry) => {
    const {
      defaultComboSlotOption: _option,
      mainItem: _item,
      enableUpsellPricing: _isUpsell,
      ...line
    } = entry;
    if (line.image?.asset?.metadata) {
      const { metadata: _metadata, ...asset } = line.image.asset;
      line.image = { ...line.image, asset };
    }
    if (vendor) {
      line.vendorConfigs = onlyFor(vendor, line.vendorConfigs);
      if (line.offerVendorConfigs) {
        line.offerVendorConfigs = onlyFor(vendor, line.offerVendorConfigs);
      }
    }
    return { ...line, children: sanitizeCart(line.children ?? [], vendor) };
  });
}

/** There is none while the restaurant can't take an order. */
export function buildPriceOrderInput({
  cartEntries,
  options,
  vendor,
}: {
  cartEntries: readonly CartEntry[];
  options: OrderOptions;
  vendor?: string | null;
}): PriceOrderInput | undefined {
  const { store, serviceMode, rewardsApplied, appliedOffers } = options;
  if (!options.isStoreOpenAndAvailable || !vendor || !store.pos?.vendor) return undefined;

  // The gateway knows a line by its `lineId`, which the discount line has apart from its `cartId`.
  const lineIds = new Map(cartEntries.map(({ cartId, lineId }) => [cartId, lineId]));
  return {
    ...buildCartInput({ cartEntries: sanitizeCart(cartEntries, vendor), serviceMode, store }),
    customerLocale: options.customerLocale,
    customerName: options.customerName,
    paymentMethod: options.cardType,
    rewardsApplied: rewardsApplied?.map(({ redemptionMethod: _method, ...reward }) => ({
      ...reward,
      cartId: lineIds.get(reward.cartId) ?? reward.cartId,
    })),
    appliedOffers: appliedOffers?.map((offer) => ({
      ...offer,
      cartId: lineIds.get(offer.cartId ?? '') ?? offer.cartId,
    })),
    requestedAmountCents: options.requestedAmountCents,
    redeemReward: false,
  };
}

const NATIONAL_NUMBER_LENGTH = 10;

export function buildPriceDeliveryInput(
  {
    serviceMode,
    deliveryAddress,
    orderPhoneNumber,
    customerPhoneNumber,
    deliveryInstructions,
    tipCents,
  }: OrderOptions,
  quoteId?: string | null,
): PriceDeliveryInput | undefined {
  if (!isDelivery(serviceMode) || !deliveryAddress) return undefined;
  const phone = orderPhoneNumber || customerPhoneNumber || '';
  return {
    dropoff: {
      ...deliveryAddress,
      phoneNumber: phone.length === NATIONAL_NUMBER_LENGTH ? `+1${phone}` : phone,
    },
    instructions: deliveryInstructions,
    quoteId,
    tipCents,
  };
}
