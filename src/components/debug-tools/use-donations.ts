import { useFeatureDonation } from '@/components/checkout/donations/use-donation';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { getEntryPriceOrZero } from '@/state/menu/unified/products';
import { useServiceModeContext } from '@/state/service-mode';

export interface Donation {
  id: string;
  name: string;
  /** In cents. */
  price: number;
}

/** What the chosen restaurant's menu has a price for, of what the editors let guests give. */
export function useDonations() {
  const { featureDonation, loading } = useFeatureDonation();
  const { indexedMenu } = useUnifiedMenuContext();
  const { isDelivery } = useServiceModeContext();
  const donations = (featureDonation?.donationItemList ?? []).flatMap((item): Donation[] => {
    const entry = item && '_id' in item ? indexedMenu.find(item._id) : undefined;
    const price = entry ? getEntryPriceOrZero(entry, isDelivery ? 'delivery' : 'pickup') : 0;
    if (!item || !('_id' in item) || price === 0) return [];
    return [{ id: item._id, name: item.name?.locale ?? '', price }];
  });
  return { loading, donations, isDonationsEnabled: donations.length > 0 };
}
