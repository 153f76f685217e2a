import { CartEntryType, normalizeCartEntries } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import type { RewardContent } from '@/state/loyalty/offers/types';
import { routes } from '@/utils/routing/routes';

import type { ReorderableOrder } from '../order-details';
import { isOfferType } from '../unavailable-entries';

/** Which lines of an earlier order can be had again by themselves. */

interface Exclusions {
  /** Content ids of what is never ordered again. */
  sanityIdsExcludedFromReordering?: readonly string[] | null;
  isFoodware: (line: GatewayLine) => boolean;
}

const MARKERS = ['combo sides', 'combo meals', 'combo item'];
const NO_REWARD_ENTRY = 'No valid reward entry found';

const plain = (name: string): string => name.toLowerCase().trim();
const childrenOf = ({ children }: GatewayLine): readonly GatewayLine[] => children ?? [];

/** A line that only holds others together. */
export const isComboMarker = ({
  name,
  lineId,
}: Pick<GatewayLine, 'name'> & { lineId?: string | null }): boolean =>
  name ? MARKERS.includes(plain(name)) : lineId === 'loyalty';

export const isCartEntryReorderable = (
  line: GatewayLine,
  { sanityIdsExcludedFromReordering, isFoodware }: Exclusions,
): boolean =>
  !isComboMarker(line) &&
  !sanityIdsExcludedFromReordering?.includes(line.sanityId ?? '') &&
  !line.isDonation &&
  !line.isExtra &&
  !isFoodware(line);

const withUrl = (line: GatewayLine): GatewayLine => ({
  ...line,
  url: `${routes.menu}/${(line.type ?? '').toLowerCase()}-${line.sanityId}`,
});

/** What an offer brought; the offer itself is long over. */
export const maybeCreateCartEntriesFromOffer = (
  offer: GatewayLine,
  exclusions: Exclusions,
): GatewayLine[] =>
  childrenOf(offer)
    .flatMap((child) => (child.type === CartEntryType.comboSlot ? childrenOf(child) : [child]))
    .filter((line) => isCartEntryReorderable(line, exclusions))
    .map(withUrl);

interface Incentive {
  _type?: string;
  _id?: string;
  options?: readonly ({ option?: { _id?: string; _type?: string } | null } | null)[] | null;
}

/** The line as the product that the reward gave. */
export function maybeCreateCartEntryFromReward(
  line: GatewayLine,
  reward: RewardContent,
): GatewayLine {
  const [incentive] = ('incentives' in reward ? (reward.incentives ?? []) : []) as Incentive[];
  const typeOf = (kind: string | undefined) =>
    kind === 'combo' ? CartEntryType.combo : CartEntryType.item;
  if (incentive?._type === 'combo' || incentive?._type === 'item') {
    return { ...line, sanityId: incentive._id, type: typeOf(incentive._type) };
  }
  if (incentive?._type !== 'picker') return line;
  const chosen = childrenOf(line).find(({ lineId }) => lineId === 'loyalty');
  const choice = incentive.options?.find((one) => one?.option?._id === chosen?.sanityId)?.option;
  return chosen && choice
    ? { ...line, sanityId: chosen.sanityId, type: typeOf(choice._type) }
    : line;
}

function findBenefit(line: GatewayLine): GatewayLine | undefined {
  if (line.type === CartEntryType.comboSlot) {
    const benefit = childrenOf(line).find(({ name }) => name && plain(name) !== 'combo sides');
    if (benefit) return benefit;
  }
  for (const child of childrenOf(line)) {
    const benefit = findBenefit(child);
    if (benefit) return benefit;
  }
  return undefined;
}

/** The product within a reward's line. */
export function maybeExtractRewardBenefitEntry(line: GatewayLine): GatewayLine {
  const benefit = findBenefit(line);
  if (!benefit) throw new Error(NO_REWARD_ENTRY);
  return withUrl(benefit);
}

interface Options extends Exclusions {
  order: ReorderableOrder;
  allRewardsMap: Readonly<Record<string, RewardContent>>;
  isUnifiedMenuEnabled: boolean;
}

/** The order with those of its lines that can be ordered again. */
export function makeOrderReorderable({
  order,
  allRewardsMap,
  isUnifiedMenuEnabled,
  ...exclusions
}: Options): ReorderableOrder {
  const reorder = (line: GatewayLine): GatewayLine[] => {
    if (!isCartEntryReorderable(line, exclusions)) return [];
    if (!isOfferType(line.type ?? '')) return [withUrl(line)];
    const reward = allRewardsMap[line.sanityId ?? ''];
    if (!reward) return maybeCreateCartEntriesFromOffer(line, exclusions);
    try {
      return [maybeExtractRewardBenefitEntry(maybeCreateCartEntryFromReward(line, reward))];
    } catch {
      // A reward without a product: the guest still gets the rest of the order.
      return [];
    }
  };
  const lines = ((order.cart.cartEntries ?? []) as GatewayLine[]).flatMap(reorder);
  const reorderCartEntries = isUnifiedMenuEnabled
    ? lines
    : normalizeCartEntries(lines).map(withUrl);
  return {
    ...order,
    cart: {
      ...order.cart,
      reorderCartEntries: reorderCartEntries as ReorderableOrder['cart']['cartEntries'],
    },
  };
}

/** Whether the button of an order has nothing to offer. */
export function hasNothingToReorder(
  order: ReorderableOrder | null | undefined,
  excluded: readonly string[],
): boolean {
  const lines = order?.cart.cartEntries ?? [];
  const [first] = lines;
  if (!first) return true;
  return lines.length === 1
    ? excluded.includes(first.sanityId ?? '')
    : lines.some((line) => isOfferType(line?.type ?? ''));
}
