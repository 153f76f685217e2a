import { router } from 'expo-router';

import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Icon } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { primitive } from '@/ruv/themes/zu/primitives';
import { theme } from '@/ruv/themes/theme';
import { useAuthContext } from '@/state/auth';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { routes } from '@/utils/routing/routes';

/** What the guest could still spend: the balance less what the cart already takes. */
export function LoyaltyPointsButton({ reversed = false }: { reversed?: boolean }) {
  const formatMessage = useFormatMessage();
  const isInHeader = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_POINTS_IN_HEADER);
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { loyaltyUser } = useLoyaltyUser();
  const points = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  if (!isInHeader || !isLoyaltyEnabled || !loyaltyUser) return null;
  return (
    <ActionButton
      variant={ActionButtonVariants.OUTLINE}
      size={ActionButtonSizes.SMALL}
      keepIconSize
      testID="app-header-loyalty-cta"
      aria-label={`${points} ${formatMessage({ id: 'mirelPoints' })}`}
      px="11px"
      py="$1.5"
      bg={reversed ? 'token.background-hero-reversed' : 'token.background-hero-light'}
      borderColor={reversed ? 'token.icon-reversed' : Styles.color.contrastBackground}
      _text={{ color: reversed ? 'token.text-reversed' : Styles.color.contrastBackground }}
      endIcon={
        <LoyaltyPointsIcon width={17} height={17} fill={String(theme.token('mirel-color'))} />
      }
      onPress={() => router.navigate(routes.rewards)}
    >
      {String(points)}
    </ActionButton>
  );
}

/** Members see their points here, everyone else the way in. */
export function HeaderLoyaltyPointsButton() {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, openSignInModal } = useAuthContext();
  const isSignUpEnabled = useFlag(LaunchDarklyFlag.ENABLE_SIGN_UP);
  if (isAuthenticated) return <LoyaltyPointsButton />;
  if (!isSignUpEnabled) return null;
  return (
    <IconButton
      size="sm"
      alignSelf="center"
      testID="mobile-nav-signup-link"
      accessible
      aria-label={formatMessage({ id: 'signUpOrSignIn' })}
      icon={<Icon name="mi:person" size="24px" color={primitive.zu.$dodBrown} aria-hidden />}
      onPress={() => openSignInModal()}
    />
  );
}
