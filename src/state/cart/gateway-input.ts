import { CartEntryType as GatewayEntryType } from '@/generated/graphql-gateway/enums';
import type { CartEntryInput, VendorConfigsInput } from '@/generated/graphql-gateway/types';
import type { VendorConfig, VendorConfigs } from '@/state/menu/pos-vendors';

import { CartEntryType, type CartEntry } from './cart-entry';

const GATEWAY_TYPES: readonly string[] = Object.values(GatewayEntryType);

/** The gateway knows a donation as an item like any other. */
export const cartEntryTypeToGatewayType = (type: CartEntryType): GatewayEntryType =>
  GATEWAY_TYPES.includes(type) ? (type as GatewayEntryType) : GatewayEntryType.ITEM;

/** The gateway wants to hear of each code how it works; one that doesn't say so is empty. */
export function sanitizeVendorConfigs(configs: VendorConfigs): VendorConfigsInput {
  const cleaned = Object.entries(configs as Record<string, VendorConfig | null>).map(
    ([vendor, config]) => [
      vendor,
      config && !config.pluType && vendor !== 'type' && vendor !== '_type'
        ? { ...config, pluType: 'empty' }
        : config,
    ],
  );
  return Object.fromEntries(cleaned) as VendorConfigsInput;
}

/** A line as the gateway takes it, with its codes for every make of till. */
export function frontendToBackendCartEntryMap(entry: CartEntry): CartEntryInput {
  const { image, pickerSelections, vendorConfigs, offerVendorConfigs } = entry;
  return {
    lineId: entry.lineId ?? entry.cartId,
    sanityId: entry.sanityId || entry._id,
    type: cartEntryTypeToGatewayType(entry.type),
    name: entry.name,
    url: entry.url,
    price: entry.price,
    quantity: entry.quantity,
    isDummyItem: entry.isDummyItem,
    isDonation: entry.isDonation,
    isExtra: entry.isExtra,
    productHierarchy: entry.productHierarchy,
    productNumber: entry.productNumber,
    discountType: entry.discountType,
    posIdsConfiguration: entry.posIdsConfiguration as CartEntryInput['posIdsConfiguration'],
    image: image ? JSON.stringify(image) : undefined,
    pickerSelections: pickerSelections ? JSON.stringify(pickerSelections) : undefined,
    vendorConfigs: vendorConfigs ? sanitizeVendorConfigs(vendorConfigs) : undefined,
    offerVendorConfigs: offerVendorConfigs ? sanitizeVendorConfigs(offerVendorConfigs) : undefined,
    children: remappedCartForBackEnd(entry.children ?? []),
  };
}

export const remappedCartForBackEnd = (entries: readonly CartEntry[]): CartEntryInput[] =>
  entries.map(frontendToBackendCartEntryMap);
