import { useFoodware } from '@/state/content/use-foodware';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useMenuContext } from '@/state/menu/menu-context';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';

/** The cutlery that the editors list, and whether the restaurant has it. */
export function useUtensils() {
  const isUtensilsSectionEnabled = useFlag(LaunchDarklyFlag.ENABLE_FOODWARE_ITEMS);
  const { featureFoodware, loading } = useFoodware();
  const { getOneMenuItemAvailability } = useMenuContext();
  const utensils = featureFoodware?.items?.map((item) => {
    const { _id: id = '', name = null } = item && '_id' in item ? item : {};
    const { availabilityStatus } = getOneMenuItemAvailability(id);
    return {
      id,
      name: name?.locale ?? '',
      isAvailable: availabilityStatus === ItemAvailabilityStatus.AVAILABLE,
    };
  });
  return { isUtensilsSectionEnabled, utensils, loading };
}
