import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { LoyaltyRewardsLogo } from '@/components/loyalty-rewards-logo';
import { useFeatureLoyaltyNotAvailableAtThisRestaurantQuery } from '@/generated/sanity-graphql';
import { Helmet } from '@/platform/document-head';
import { ActionButtonVariants } from '@/ruv/components/action-button';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';
import { useFormatMessage } from '@/state/intl/format-message';
import { useStoreContext } from '@/state/store';
import { getNextOpening } from '@/state/store/store-texts';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';
import { TWELVE_HOUR_TIME_PARSE_FORMAT } from '@/utils/restaurant/time';

import { UnavailablePage } from './page';

/** The restaurant is closed, or takes no part in the loyalty programme. */
export function LoyaltyNotAvailableAtThisRestaurant() {
  const formatMessage = useFormatMessage();
  const { isStoreClosed, store } = useStoreContext();
  const { data, loading } = useFeatureLoyaltyNotAvailableAtThisRestaurantQuery({
    variables: { id: FEATURE_LOYALTY_UI_SINGLETON },
    fetchPolicy: 'cache-and-network',
  });
  const { image, title, description, firstButtonText, firstRedirectPath } =
    data?.LoyaltyUI?.loyaltyNotAvailableAtThisRestaurant ?? {};

  const pageTitle = formatMessage({ id: 'loyaltyNotAvailableAtThisRestaurant' });
  const storeTime = isStoreClosed
    ? getNextOpening(store, '', TWELVE_HOUR_TIME_PARSE_FORMAT)
    : undefined;
  const heading = isStoreClosed
    ? formatMessage({ id: 'storeCurrentlyClosed' })
    : title?.locale || (loading ? '' : pageTitle);
  const comeBack = storeTime && formatMessage({ id: 'oopsComeBackTomorrow' }, { storeTime });
  useLogUserErrorMessage({ message: heading });

  if (loading && !data) return <LoadingIndicator />;
  return (
    <>
      <Helmet title={pageTitle} />
      <UnavailablePage
        logo={<LoyaltyRewardsLogo pictureSize={{ width: '256px', height: '$16' }} />}
        image={image?.locale}
        title={heading}
        description={isStoreClosed ? comeBack : (description?.locale ?? '')}
        buttonText={firstButtonText?.locale}
        buttonPath={firstRedirectPath?.locale}
        buttonVariant={ActionButtonVariants.PRIMARY}
      />
    </>
  );
}
