import { useFeatureStaticMenuQuery, type FeatureStaticMenuQuery } from '@/generated/sanity-graphql';

type Content = NonNullable<FeatureStaticMenuQuery['FeatureStaticMenu']>['itemUnavailableModal'];

/** The texts and the picture, if the editors have filled in all of them. */
export function parseItemUnavailable(content: Content) {
  const header = content?.header?.locale;
  const body = content?.body?.locale;
  const selectNew = content?.selectNew?.locale;
  const itemNotAvailableForDelivery = content?.itemNotAvailableForDelivery?.locale;
  const image = content?.image?.locale;
  const isComplete = header && body && selectNew && itemNotAvailableForDelivery && image;
  return isComplete ? { header, body, selectNew, itemNotAvailableForDelivery, image } : null;
}

/** What a guest is told whose product can't be had. */
export function useFeatureStaticMenu() {
  const { data, loading } = useFeatureStaticMenuQuery({
    variables: { featureStaticMenuId: 'feature-static-menu-singleton' },
  });
  return {
    itemUnavailableModal: parseItemUnavailable(data?.FeatureStaticMenu?.itemUnavailableModal),
    featureStaticMenuLoading: loading,
  };
}
