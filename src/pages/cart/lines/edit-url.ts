import type { CartEntry } from '@/state/cart/cart-entry';
import type { AppliedLoyaltyReward } from '@/state/loyalty/incentives';
import { parseQueryString } from '@/utils/query-string';
import { routes } from '@/utils/routing/routes';

import { isCartEntryPicker } from './entry-guards';

/** The product's page, opened to change a line. */
export function getEditUrl(
  { url = '', reorder, type, _id, cartId }: CartEntry,
  { reward, isFromCart }: { reward?: AppliedLoyaltyReward; isFromCart: boolean },
): string {
  const path = reorder ? `${routes.menu}/${type.toLowerCase()}-${_id}` : url.split('?')[0];
  const { offerId } = parseQueryString(url);
  const query = new URLSearchParams({
    isEdit: 'true',
    cartIdEditing: cartId,
    isFromCart: String(isFromCart),
    isProductReviewFromCart: String(isCartEntryPicker(url)),
  });
  if (reward) {
    query.set('rewardBenefitId', reward.rewardBenefitId);
    if (reward.sanityId) query.set('rewardId', reward.sanityId);
  }
  if (offerId) query.set('offerId', offerId);
  return `${path}?${query}`;
}
