import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { Picture } from '@/components/picture';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Badge } from '@/ruv/components/badge';
import { HStack, VStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Header, Text } from '@/ruv/components/text';
import {
  isRewardEntry,
  type InRestaurantCartEntry,
} from '@/state/in-restaurant-redemption/cart-entry';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { blockContentToPlainText } from '@/utils/intl/content-locale';

import { RewardRedemptionIncrementor } from './incrementor';

const Row = HStack.withConfig({
  alignItems: 'center',
  gap: '$3',
  p: '$3',
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
});

/** What an offer and a reward have in common on a row. */
function getPicture(entry: InRestaurantCartEntry) {
  if (isRewardEntry(entry)) {
    const { name, image } = entry.details.reward;
    return { name: name?.locale ?? '', image: image?.locale, alt: name?.locale ?? '' };
  }
  const { name, localizedImage } = entry.details.offer;
  return {
    name: blockContentToPlainText(name?.localeRaw),
    image: localizedImage?.locale?.app,
    alt: localizedImage?.locale?.imageDescription ?? '',
  };
}

function Description({ entry }: { entry: InRestaurantCartEntry }) {
  const formatMessage = useFormatMessage();
  if (!isRewardEntry(entry)) {
    return (
      <SanityBlockRenderer
        content={entry.details.offer.description?.localeRaw}
        textProps={{ variant: 'copyTwo' }}
      />
    );
  }
  const mirels = entry.details.engineReward.pointCost ?? 0;
  return (
    <HStack alignItems="center" gap="$1">
      <LoyaltyPointsIcon width={18} height={18} />
      <Text variant="copyTwo" fontFamily="heading">
        {formatMessage({ id: 'numberOfMirels' }, { mirels })}
      </Text>
    </HStack>
  );
}

/** One offer or reward that the code redeems. */
export function RewardRedemptionItem({
  cartEntry,
  handleUpdateEntry,
  handleRemoveEntry,
}: {
  cartEntry: InRestaurantCartEntry;
  handleUpdateEntry: (entry: InRestaurantCartEntry, quantity: number) => void;
  handleRemoveEntry: (entry: InRestaurantCartEntry) => void;
}) {
  const formatMessage = useFormatMessage();
  const isOneRewardEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { name, image, alt } = getPicture(cartEntry);
  const isReward = isRewardEntry(cartEntry);
  return (
    <Row>
      <Picture image={image} alt={alt} width="80px" height="68px" objectFitContain />
      <VStack flex={1} gap="$1" alignItems="flex-start">
        <Header variant="headerThree" mb="$0">
          {name}
        </Header>
        <Description entry={cartEntry} />
        <HStack alignItems="center" gap="$3" flexWrap="wrap">
          <Badge testID="badge" variant={isReward ? 'default-solid' : 'default-outline'}>
            {formatMessage({ id: isReward ? 'reward' : 'offer' })}
          </Badge>
          {isReward && !isOneRewardEnough ? (
            <RewardRedemptionIncrementor
              entry={cartEntry}
              onChange={(quantity) => handleUpdateEntry(cartEntry, quantity)}
            />
          ) : null}
        </HStack>
      </VStack>
      <IconButton
        testID="remove-item"
        iconName="cancel"
        aria-label={`${formatMessage({ id: 'removeItem' })} ${name}`}
        onPress={() => handleRemoveEntry(cartEntry)}
      />
    </Row>
  );
}
