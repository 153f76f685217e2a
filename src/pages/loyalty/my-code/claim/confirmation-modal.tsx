import { useFeatureLoyaltyShortCodeConfirmationModalQuery } from '@/generated/sanity-graphql';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';
import { useFormatMessage } from '@/state/intl/format-message';

import { ResultModal } from './result-modal';

/** Tells the guest that the restaurant has taken the code. */
export function ShortCodeConfirmationModal() {
  const formatMessage = useFormatMessage();
  const { data, loading } = useFeatureLoyaltyShortCodeConfirmationModalQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
  });
  if (loading && !data) return null;
  return (
    <ResultModal
      content={data?.LoyaltyUI?.shortCodeConfirmationModalContent}
      defaultHeader={formatMessage({ id: 'shortCodeUsed' })}
      testID="short-code-confirmation-modal"
      imageAlt="short-code-confirmation"
      modalAppearanceEventMessage="Loyalty Shortcode Confirmation Modal"
    />
  );
}
