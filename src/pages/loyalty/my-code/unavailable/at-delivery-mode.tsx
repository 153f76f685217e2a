import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { useFeatureLoyaltyNotAvailableAtDeliveryModeQuery } from '@/generated/sanity-graphql';
import { ActionButtonVariants } from '@/ruv/components/action-button';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';

import { UnavailablePage } from './page';

/** An order that is delivered never comes by the counter. */
export function LoyaltyNotAvailableAtDeliveryMode() {
  const { data, loading } = useFeatureLoyaltyNotAvailableAtDeliveryModeQuery({
    variables: { id: FEATURE_LOYALTY_UI_SINGLETON },
  });
  if (loading && !data) return <LoadingIndicator />;
  const { image, title, firstButtonText, firstRedirectPath } =
    data?.LoyaltyUI?.loyaltyNotAvailableAtDeliveryMode ?? {};
  return (
    <UnavailablePage
      image={image?.locale}
      title={title?.locale ?? ''}
      buttonText={firstButtonText?.locale}
      buttonPath={firstRedirectPath?.locale}
      buttonVariant={ActionButtonVariants.OUTLINE}
    />
  );
}
