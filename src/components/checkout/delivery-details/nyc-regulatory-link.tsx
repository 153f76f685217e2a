import { openUrl } from '@/platform/open-url';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreContext } from '@/state/store';
import { logger } from '@/utils/logger';

/** Where a city wants guests to see how clean the kitchen is. */
export function NYCRegulatoryLink() {
  const formatMessage = useFormatMessage();
  const link = useFlag(LaunchDarklyFlag.NYC_REGULATORY_LINK);
  const street = useStoreContext().store.physicalAddress?.address1;
  if (!link || !street) return null;
  const open = () =>
    openUrl(link).catch((error: unknown) =>
      logger.error({ error, message: 'The health ratings did not open', link }),
    );
  return (
    <Pressable role="link" onPress={() => void open()} minHeight="$12" justifyContent="center">
      <HStack alignItems="center" gap="$2">
        <Icon variant="store" size="4" aria-hidden />
        <Text variant="copyTwo" flex={1}>
          <Span bold textTransform="capitalize">
            {formatMessage({ id: 'restaurant' })}
          </Span>
          {`: ${street} - `}
          <Span underline>{formatMessage({ id: 'nycRestaurantHealthRatings' })}</Span>
        </Text>
      </HStack>
    </Pressable>
  );
}
