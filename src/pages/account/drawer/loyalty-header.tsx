import { router } from 'expo-router';

import { MissingPart } from '@/components/error-pages/missing-part';
import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { LoyaltyRewardsLogo } from '@/components/loyalty-rewards-logo';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, HStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useLoyaltyPoints } from '@/state/loyalty/use-loyalty-points';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { routes } from '@/utils/routing/routes';

const { $dodBrown, $meltyYellow } = primitive.zu;

const Container = Box.withConfig({ mx: '$3', mb: '$8' });
const Headline = Header.withConfig({ variant: 'headerOne', textAlign: 'center' });
const StyledRewardsLogo = LoyaltyRewardsLogo.withConfig({
  alignSelf: 'center',
  alignItems: 'center',
  width: 'full',
  maxWidth: '$80',
  height: '$16',
});
const PointsLine = HStack.withConfig({
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$2',
  mt: '$4',
});
const PointsChip = HStack.withConfig({
  alignItems: 'center',
  gap: '$1',
  px: '$2',
  py: '$1',
  bg: $dodBrown,
  borderRadius: 'full',
});
/** As high as the points of a guest who has some: the links below stay where they are. */
const PointsPlaceholder = Skeleton.withConfig({
  alignSelf: 'center',
  width: '$56',
  height: '140px',
  borderRadius: 'xl',
  mt: '$4',
});
const PointsText = Text.withConfig({ size: 'xl', bold: true });
const HeaderButton = ActionButton.withConfig({
  width: '$56',
  alignSelf: 'center',
  mt: '$4',
  testID: 'account-sign-up-link',
  eventType: EventTypes.Navigation,
});

/** What the programme has for this guest: their points, or the way in. */
export function AccountLoyaltyHeader() {
  const formatMessage = useFormatMessage();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { user, isAuthenticated, isSessionLoading, askForUserAgain, openSignInModal } =
    useAuthContext();
  const { loyaltyUser, loading } = useLoyaltyUser();
  const isPending =
    isAuthenticated && isLoyaltyEnabled && !loyaltyUser && (isSessionLoading || loading);
  const points = useLoyaltyPoints(loyaltyUser);
  const hasExpiringPoints = isAuthenticated && points.userHasExpiringPoints;
  const expirationDateTime = points.pointsExpirationDate.formatted;

  return (
    <Container>
      {isAuthenticated ? null : (
        <Headline testID="account-sign-up-label">
          {formatMessage({
            id: isLoyaltyEnabled ? 'loyaltyCreateAccountHeadline' : 'createAccountHeadline',
          })}
        </Headline>
      )}
      {isLoyaltyEnabled ? <StyledRewardsLogo testID="account-sign-up-loyalty-logo" /> : null}
      {isPending ? <PointsPlaceholder /> : null}
      {isAuthenticated && !user && !isSessionLoading ? (
        <MissingPart messageId="somethingWrong" onRetry={askForUserAgain} />
      ) : null}
      {isAuthenticated && loyaltyUser ? (
        <PointsLine>
          <PointsText>{formatMessage({ id: 'youHave' })}</PointsText>
          <PointsChip>
            <LoyaltyPointsIcon width="20px" height="20px" />
            <PointsText color="white">{points.currentPoints}</PointsText>
          </PointsChip>
          <PointsText>
            {formatMessage({ id: 'available' }, { points: points.currentPoints }).toLowerCase()}
          </PointsText>
        </PointsLine>
      ) : null}
      {hasExpiringPoints ? (
        <Text textAlign="center" numberOfLines={2} mt="$2">
          {points.isNewPointsModel
            ? formatMessage(
                { id: 'accountRewardsPointsExpiration' },
                { pointsToExpire: points.pointsToExpire, expirationDateTime },
              )
            : `${formatMessage({ id: 'yourPointsWillExpire' })}\n${expirationDateTime}`}
        </Text>
      ) : null}
      {isAuthenticated ? null : (
        <HeaderButton
          eventName={CustomEventNames.BUTTON_CLICK_SIGN_UP}
          onPress={() => openSignInModal()}
        >
          {formatMessage({ id: 'signUpNow' })}
        </HeaderButton>
      )}
      {hasExpiringPoints ? (
        <HeaderButton
          bg={$meltyYellow}
          color={$dodBrown}
          eventName={CustomEventNames.BUTTON_CLICK_REDEEM_NOW}
          onPress={() => router.replace(routes.rewards)}
        >
          {formatMessage({ id: 'redeemNow' })}
        </HeaderButton>
      ) : null}
    </Container>
  );
}
