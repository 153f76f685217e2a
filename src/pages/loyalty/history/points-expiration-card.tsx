import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { LoyaltyRewardsLogo } from '@/components/loyalty-rewards-logo';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyPoints } from '@/state/loyalty/use-loyalty-points';
import type { LoyaltyUser } from '@/state/loyalty/user-slice';
import { routes } from '@/utils/routing/routes';

export const HistoryCard = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  gap: '$3',
  p: '$4',
  bg: 'white',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
});

const Line = HStack.withConfig({
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$1',
});

/** What the guest has, and what of it runs out next. */
export function PointsExpirationCard({ loyaltyUser }: { loyaltyUser: LoyaltyUser }) {
  const formatMessage = useFormatMessage();
  const {
    currentPoints,
    pointsToExpire,
    isNewPointsModel,
    userHasExpiringPoints,
    pointsExpirationDate,
  } = useLoyaltyPoints(loyaltyUser);
  return (
    <HistoryCard testID="points-expiration-card">
      <LoyaltyRewardsLogo />
      <Line>
        <Text>{formatMessage({ id: 'youHave' })}</Text>
        <LoyaltyPointsIcon width="20px" height="20px" aria-hidden />
        <Text>
          <Span bold>{currentPoints}</Span>{' '}
          {formatMessage({ id: 'available' }, { points: currentPoints }).toLowerCase()}
        </Text>
      </Line>
      <Box width="full" height="1px" bg="token.border-color-default" />
      <VStack alignItems="center" gap="$1">
        <Line>
          {userHasExpiringPoints && isNewPointsModel ? (
            <>
              <LoyaltyPointsIcon width="20px" height="20px" aria-hidden />
              <Text bold>{pointsToExpire}</Text>
            </>
          ) : null}
          <Text textAlign="center">
            {formatMessage({
              id: isNewPointsModel ? 'mirelsWillExpireOn' : 'yourPointsWillExpire',
            })}
          </Text>
        </Line>
        <Text bold testID="expiration-datetime">
          {pointsExpirationDate.formatted}
        </Text>
      </VStack>
      {userHasExpiringPoints ? null : (
        <Text textAlign="center">{formatMessage({ id: 'maintainYourPoints' })}</Text>
      )}
      <ActionButton fullWidth to={routes.menu}>
        {formatMessage({ id: 'orderNow' })}
      </ActionButton>
    </HistoryCard>
  );
}
