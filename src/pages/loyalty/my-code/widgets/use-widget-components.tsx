import { useMemo, type ComponentType, type ReactElement } from 'react';

import {
  useFeatureLoyaltyInRestaurantRedemptionQuery,
  type FeatureLoyaltyInRestaurantRedemptionQuery,
} from '@/generated/sanity-graphql';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';

/** How the content service lays out My Code. */
export function useFeaturesInRestaurantRedemption() {
  const { data, loading } = useFeatureLoyaltyInRestaurantRedemptionQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
    fetchPolicy: 'cache-and-network',
  });
  return { data: data?.LoyaltyUI?.loyaltyInRestaurantRedemption, loading };
}

export type Layout = NonNullable<
  NonNullable<
    FeatureLoyaltyInRestaurantRedemptionQuery['LoyaltyUI']
  >['loyaltyInRestaurantRedemption']
>;

export interface Widget {
  _key?: string | null;
  componentKey?: string | null;
}

export interface WidgetElement {
  element: ReactElement;
  id: string;
}

/** Draws a list of widgets with the components of that name; what has none is left out. */
export const useWidgetComponents = (
  components: Partial<Record<string, ComponentType<Record<string, unknown>>>>,
  widgets: readonly (object | null)[] | null | undefined,
): WidgetElement[] =>
  useMemo(
    () =>
      (widgets ?? []).flatMap((widget, at) => {
        const { _key, componentKey, ...fields } = (widget ?? {}) as Widget;
        const Component = components[componentKey ?? ''];
        const id = _key || String(at);
        return Component ? [{ element: <Component key={id} {...fields} />, id }] : [];
      }),
    [components, widgets],
  );
