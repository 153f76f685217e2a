import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';

import { IndexedMenu } from './indexed-menu';
import type { EntryReferenceDto, IncentiveDto, MenuEntryDto, StoreMenu } from './menu-entry';

const toFreeReference = (entryId: string): EntryReferenceDto => ({
  entryId,
  price: { pickup: 0, delivery: 0, __typename: 'PriceDto' },
  __typename: 'EntryReferenceDto',
});

/** A reward that is no product of the menu becomes a combo: a slot for each thing it gives. */
function addRewardCombo(entries: Map<string, MenuEntryDto>, reward: IncentiveDto): void {
  const slotIds = (reward.options ?? []).map(({ entryId }, index) => {
    const target = entries.get(entryId);
    if (target) entries.set(entryId, { ...target, rewardIdReference: reward.id });
    const slotId = `${reward.id}_comboSlot_${index}`;
    entries.set(slotId, {
      id: slotId,
      type: EntryTypeEnum.COMBO_SLOT,
      options: { entries: [toFreeReference(entryId)] },
      __typename: 'MenuEntryDto',
    });
    return slotId;
  });
  entries.set(reward.id, {
    ...reward,
    type: EntryTypeEnum.COMBO,
    options: { entries: slotIds.map(toFreeReference) },
    __typename: 'MenuEntryDto',
  });
}

export function addRewardEntries(entries: Map<string, MenuEntryDto>, menu: StoreMenu): void {
  for (const reward of menu.rewards ?? []) {
    const { id } = reward;
    const target = entries.get(reward.options?.[0]?.entryId ?? '');
    if (target) entries.set(id, { ...target, id, rewardIdReference: id });
    else addRewardCombo(entries, reward);
  }
}

export const createIndexedRewards = (
  menu: StoreMenu | null | undefined,
): IndexedMenu<IncentiveDto> =>
  new IndexedMenu(new Map((menu?.rewards ?? []).map((reward) => [reward.id, reward])));
