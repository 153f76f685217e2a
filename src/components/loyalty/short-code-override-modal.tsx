import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { useFeatureLoyaltyOverrideShortCodeModalContentQuery } from '@/generated/sanity-graphql';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';

/** The restaurant works on the code: a change of My Code would make it worthless. */
export function ShortCodeOverrideModal() {
  const formatMessage = useFormatMessage();
  const { answerOverride } = useInRestaurantRedemptionContext();
  const { data, loading } = useFeatureLoyaltyOverrideShortCodeModalContentQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
  });
  if (loading && !data) return null;
  const { header, body, confirmButton, discardButton } =
    data?.LoyaltyUI?.overrideShortCodeModalContent ?? {};
  return (
    <ConfirmDialog
      showDialog
      modalAppearanceEventMessage="Short code override"
      heading={header?.locale || formatMessage({ id: 'confirm' })}
      body={body?.locale}
      confirmLabel={confirmButton?.locale || undefined}
      cancelLabel={discardButton?.locale || undefined}
      onConfirm={() => answerOverride(true)}
      onCancel={() => answerOverride(false)}
      onDismiss={() => answerOverride(false)}
    />
  );
}
