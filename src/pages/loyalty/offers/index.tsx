import { LoyaltyIncentiveCooldownMessage } from '@/components/loyalty/cooldown-message';
import { LocationEmptyState } from '@/components/location-empty-state';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { FloatingViewCartFab } from '@/pages/menu/tab/floating-view-cart-fab';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { useStoreContext } from '@/state/store';

import { LoyaltyOffersBase } from './list';

/** The tab of the offers. */
export function OffersScreen() {
  const formatMessage = useFormatMessage();
  const { noStoreSelected } = useStoreContext();
  const { loyaltyStandardOffersEnabled } = useLoyaltyContext();
  if (noStoreSelected) {
    return (
      <LocationEmptyState
        title={formatMessage({ id: 'emptyOffersHeading' })}
        message={formatMessage({ id: 'emptyMenuMessage' })}
      />
    );
  }
  return (
    <>
      {loyaltyStandardOffersEnabled ? <LoyaltyOffersBase /> : null}
      <LoyaltyIncentiveCooldownMessage incentiveType={LoyaltyPromotionType.OFFER} />
      <FloatingViewCartFab />
    </>
  );
}
