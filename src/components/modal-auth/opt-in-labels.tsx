import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

export const TermsLink = LinkBase.withConfig({
  isInline: true,
  isUnderlined: true,
  variant: 'bodyOne',
});

/** What a guest agrees to, beside its check box. */
export const OptInLabel = Text.withConfig({
  variant: 'bodyOne',
  mx: '$2',
  tabIndex: 0,
  flexShrink: 1,
});

export function PromotionalEmailsLabel() {
  const formatMessage = useFormatMessage();
  return (
    <OptInLabel testID="opt-in-label-acceptEmailsAndSpecialOffers">
      {formatMessage({ id: 'acceptEmailsAndSpecialOffers' })}
    </OptInLabel>
  );
}

export function RewardsPolicyTermsLink() {
  const formatMessage = useFormatMessage();
  const isLoyaltyEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY);
  if (!isLoyaltyEnabled) return null;
  return (
    <TermsLink to={routes.termsConditionsRewards}>
      {formatMessage({ id: 'rewardsPolicy' })}
    </TermsLink>
  );
}

export function TermsOfServiceLabel() {
  const formatMessage = useFormatMessage();
  return (
    <OptInLabel>
      {formatMessage(
        { id: 'acceptTermsAndPrivacyIntro' },
        {
          privacyPolicyLink: (
            <TermsLink to={routes.privacyPolicy}>
              {formatMessage({ id: 'privacyPolicy' })}
            </TermsLink>
          ),
          rewardsPolicyLink: <RewardsPolicyTermsLink />,
          termsOfServiceLink: (
            <TermsLink to={routes.termsOfService}>
              {formatMessage({ id: 'termsOfService' })}
            </TermsLink>
          ),
        },
      )}
    </OptInLabel>
  );
}
