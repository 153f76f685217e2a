import { EntryTypeEnum, ProductTypeDto } from '@/generated/graphql-gateway/enums';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { IncentiveDto } from '@/state/menu/unified/menu-entry';

import { MinimalCartEntryType } from '../cart-entry';

export interface Indexes {
  indexedMenu: IndexedMenu;
  indexedOffers: IndexedMenu<IncentiveDto>;
  indexedRewards: IndexedMenu<IncentiveDto>;
}

export function getMinimalCartEntryType(
  id: string,
  { indexedMenu, indexedOffers, indexedRewards }: Indexes,
): MinimalCartEntryType {
  if (indexedRewards.find(id)) return MinimalCartEntryType.reward;
  const offer = indexedOffers.find(id);
  if (offer) {
    return offer.discountType === 'PERCENTAGE' || offer.discountType === 'AMOUNT'
      ? MinimalCartEntryType.discount
      : MinimalCartEntryType.incentive;
  }
  const entry = indexedMenu.find(id);
  if (entry?.type === EntryTypeEnum.COMBO) return MinimalCartEntryType.combo;
  if (entry?.type === EntryTypeEnum.MODIFIER) return MinimalCartEntryType.modifier;
  if (entry?.type !== EntryTypeEnum.ITEM || !entry.productType?.includes(ProductTypeDto.NON_FOOD)) {
    return MinimalCartEntryType.item;
  }
  return entry.productType.includes(ProductTypeDto.DONATIONS)
    ? MinimalCartEntryType.donation
    : MinimalCartEntryType.extra;
}
