import { useFeatureFoodwareQuery } from '@/generated/sanity-graphql';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { isBackendCartEntry, type CartEntry } from '@/state/cart/cart-entry';

/** A line of the cart or an item of the menu. */
type OrderedItem = Partial<Pick<CartEntry, '_id' | 'sanityId' | 'isExtra'>>;

const useCachedFoodwareQuery = withSimpleCache(useFeatureFoodwareQuery);

/** Cutlery, napkins and the like, which a guest may add to an order as extras. */
export function useFoodware() {
  const { data, loading } = useCachedFoodwareQuery({
    variables: { featureFoodwareId: 'feature-foodware-singleton' },
  });
  const featureFoodware = data?.FeatureFoodware ?? null;
  const ids = new Set(
    featureFoodware?.items?.map((item) => (item && '_id' in item ? item._id : undefined)),
  );

  const isFoodware = (entry?: OrderedItem | null): boolean => {
    if (!entry?.isExtra) return false;
    const id = isBackendCartEntry(entry) ? entry.sanityId : entry._id;
    return Boolean(id) && ids.has(id ?? undefined);
  };
  return { isFoodware, featureFoodware, loading };
}
