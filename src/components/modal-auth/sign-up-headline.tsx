import { LoyaltyRewardsLogo } from '@/components/loyalty-rewards-logo';
import { Box } from '@/ruv/components/box';
import { BrandLogo } from '@/ruv/components/brand-logo';
import { LinkBase } from '@/ruv/components/link-base';
import { Header } from '@/ruv/components/text';
import { useAuthFlow } from '@/state/auth/use-auth-flow';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

export function SignUpHeadlineText() {
  const formatMessage = useFormatMessage();
  const { showOtpForm } = useAuthFlow();
  return (
    <Header
      variant="headerThree"
      textAlign="center"
      mt="$2"
      role="heading"
      aria-level={2}
      tabIndex={0}
      testID="sign-up-label"
    >
      {formatMessage({ id: showOtpForm ? 'otpFormHeadline' : 'signUpOrSignIn' })}
    </Header>
  );
}

/** The head of the sign-in sheet. */
export function SignUpHeadline({ disableLink = false }: { disableLink?: boolean }) {
  const formatMessage = useFormatMessage();
  const isLoyaltyEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY);
  const to = disableLink ? undefined : routes.base;
  if (!isLoyaltyEnabled) {
    return (
      <LinkBase to={to} alignSelf="center">
        <BrandLogo
          variant="ZuLogoPrimary"
          title={formatMessage({ id: 'zu_logo_title' })}
          testID="brand-logo"
        />
      </LinkBase>
    );
  }
  return (
    <Box alignItems="center">
      <LinkBase to={to} focusable={false} tabIndex={-1} aria-hidden>
        <LoyaltyRewardsLogo testID="sign-up-loyalty-logo" />
      </LinkBase>
      <SignUpHeadlineText />
    </Box>
  );
}
