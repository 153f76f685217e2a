import { randomUUID } from '@/platform/random';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import { CartEntryType, type CartEntry } from '../cart-entry';

import type { GatewayLine } from './merge';

const PARENTS: readonly unknown[] = [CartEntryType.combo, CartEntryType.comboSlot];

/** A line of an earlier order or of a favourite as one of the cart, still without its price. */
export function mapBackendToFrontend(line: GatewayLine, isInCombo = false): CartEntry {
  const cartId = line.lineId || randomUUID();
  const isParent = PARENTS.includes(line.type);
  return {
    sanityId: line.sanityId ?? '',
    _id: line.sanityId ?? '',
    cartId,
    lineId: cartId,
    children: (line.children ?? []).map((child) => mapBackendToFrontend(child, isParent)),
    image: parseStringifiedJSON({ value: line.image, defaultValue: {} }),
    pickerSelections: parseStringifiedJSON({ value: line.pickerSelections, defaultValue: {} }),
    name: line.name ?? '',
    quantity: line.quantity ?? 1,
    type: line.type as CartEntryType,
    url: line.url ?? '',
    vendorConfigs: line.vendorConfigs,
    isDummyItem: line.isDummyItem ?? false,
    isDonation: line.isDonation ?? false,
    isExtra: line.isExtra ?? false,
    reorder: true,
    ...(isInCombo ? undefined : { price: 0 }),
  };
}
