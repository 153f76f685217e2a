import { memo } from 'react';

import { parseIncentiveData } from '@/components/loyalty/incentive-data';
import { Picture } from '@/components/picture';
import { Badge } from '@/ruv/components/badge';
import { Box, Center, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { RewardContent } from '@/state/loyalty/offers/types';

import { BackgroundPicture } from '../incentive/background-picture';

import { RemoveRewardButton } from './remove-reward-button';

const { $dodBrown, $meltyYellow, $meltyYellowOpacity20, $disabledNoOpacity } = primitive.zu;

export const REWARD_CARD = { width: '152px', height: '212px' } as const;

const Card = Box.withConfig({
  ...REWARD_CARD,
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
  bg: 'token.background-pattern',
});
const Foot = HStack.withConfig({
  height: '44px',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$1',
});

interface RewardCardProps {
  incentive: RewardContent;
  handlePress: (incentive: RewardContent) => void;
  /** The guest lacks the points. */
  locked?: boolean;
  /** Why it can't be redeemed now. */
  inlineAlertMessage?: string;
  /** It is on the order. */
  isApplied?: boolean;
  inCooldown?: boolean;
}

function CardFoot({
  locked,
  inlineAlertMessage,
}: Pick<RewardCardProps, 'locked' | 'inlineAlertMessage'>) {
  const formatMessage = useFormatMessage();
  if (locked) {
    return (
      <Foot>
        <Icon variant="locked" size="md" aria-label={formatMessage({ id: 'locked' })} />
      </Foot>
    );
  }
  if (inlineAlertMessage) {
    return (
      <Foot bg={primitive.$blackOpacity4} px="$2">
        <Icon variant="info" size="xs" aria-hidden />
        <Text size="xs" lineHeight={14} numberOfLines={2} flexShrink={1}>
          {inlineAlertMessage}
        </Text>
      </Foot>
    );
  }
  return (
    <Foot>
      <Center testID="add-to-cart" width="32px" height="32px" borderRadius="full" bg={$meltyYellow}>
        <Icon variant="add" size="sm" color={$dodBrown} aria-hidden />
      </Center>
    </Foot>
  );
}

/** One reward: the food, its name, and whether the guest can have it. */
export const IncentiveCard = memo(function IncentiveCard({
  incentive,
  handlePress,
  locked = false,
  inlineAlertMessage,
  isApplied = false,
  inCooldown = false,
}: RewardCardProps) {
  const formatMessage = useFormatMessage();
  const { name, image, backgroundImage } = parseIncentiveData(incentive);
  const isRemovable = isApplied && !locked && !inlineAlertMessage;
  return (
    <Card
      testID={`reward-${incentive._id}`}
      {...((locked || inlineAlertMessage) && { bg: $disabledNoOpacity })}
      {...(isApplied && { borderWidth: 2, borderColor: $dodBrown })}
    >
      <Pressable
        flex={1}
        dd-action-name={name}
        isDisabled={locked || isApplied || inCooldown}
        onPress={() => handlePress(incentive)}
      >
        <Center height="108px" bg={$meltyYellowOpacity20}>
          <BackgroundPicture image={backgroundImage} />
          <Picture image={image} alt="" width="100px" height="100px" objectFitContain />
        </Center>
        <VStack flex={1} px="$2" justifyContent="center">
          <Header
            variant="headerFour"
            accessibilityLevel={3}
            textAlign="center"
            mb="$0"
            numberOfLines={2}
          >
            {name}
          </Header>
        </VStack>
        {isRemovable ? null : <CardFoot locked={locked} inlineAlertMessage={inlineAlertMessage} />}
      </Pressable>
      {isRemovable ? (
        <Foot>
          <RemoveRewardButton />
        </Foot>
      ) : null}
      {isApplied ? (
        <Box position="absolute" top="$2" right="$2" pointerEvents="none">
          <Badge variant="default-subtle" iconName="checkFill">
            {formatMessage({ id: 'applied' })}
          </Badge>
        </Box>
      ) : null}
    </Card>
  );
});
