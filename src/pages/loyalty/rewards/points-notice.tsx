import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { Center } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Span, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { routes } from '@/utils/routing/routes';

import { formatLastDay } from '../profile/card/expiration-warning';
import { getExpiringPoints } from './expiring-points';

/** Reminds a guest of points that will soon be gone. */
export function LoyaltyRewardsExpiringPoints() {
  const formatMessage = useFormatMessage();
  const { language, region } = useLocale();
  const { loyaltyUser } = useLoyaltyUser();
  const expiring = getExpiringPoints(loyaltyUser, region);
  if (!expiring) return null;
  const expiringDate = formatLastDay(expiring.date, language);
  return (
    <LinkBase testID="expiring-points" linkPath={routes.rewardsHistory} style={FRAME}>
      <Center width="32px" height="32px" borderRadius="full" bg={primitive.zu.$meltyYellow}>
        <LoyaltyPointsIcon width="20px" height="20px" fill="white" aria-hidden />
      </Center>
      <Text flexShrink={1}>
        {formatMessage({ id: 'youHave' })}{' '}
        <Span bold>
          {expiring.points} {formatMessage({ id: 'points' })}
        </Span>{' '}
        {formatMessage({ id: 'expiringWithDate' }, { expiringDate })}
      </Text>
    </LinkBase>
  );
}

const FRAME = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  marginHorizontal: 16,
  marginTop: 12,
  borderRadius: 16,
  backgroundColor: 'white',
} as const;
