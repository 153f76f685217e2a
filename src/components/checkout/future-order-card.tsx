import { isPast } from 'date-fns/isPast';

import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { formatLocalizedCurrentWeekDay, formatLocalizedDate } from '@/utils/intl/date-time';
import { format } from '@/utils/intl/format-date';
import { DEFAULT_STORE_TIMEZONE, toWallClock } from '@/utils/restaurant/time';

const CardWrapper = HStack.withConfig({
  alignItems: 'center',
  gap: '$3',
  p: '$4',
  bg: 'white',
  borderRadius: 'xl',
});

interface Props {
  /** An ISO date-time. */
  dateString: string;
  /** An arrow says that there is more behind it. */
  showIcon?: boolean;
  onPress?: () => void;
}

/** Repeats the later time for which an order was put off, by the restaurant's clock. */
export function FutureOrderTimeCard({ dateString, showIcon = false, onPress }: Props) {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const { isDelivery } = useServiceModeContext();
  const { timezone } = useStoreContext().store;
  const instant = new Date(dateString);
  if (Number.isNaN(instant.getTime()) || isPast(instant)) return null;
  const dateTime = toWallClock(instant, timezone || DEFAULT_STORE_TIMEZONE);
  return (
    <Pressable onPress={onPress} disabled={!onPress} my="$4">
      <Header variant="headerTwo" size="xl">
        {formatMessage({ id: isDelivery ? 'prepDeliveryTime' : 'prepPickUpTime' })}
      </Header>
      <CardWrapper>
        <Icon variant="calendar" aria-hidden />
        <VStack flex={1}>
          <Text bold textTransform="capitalize">
            {formatLocalizedCurrentWeekDay({ dateTime, language, formatMessage })}
          </Text>
          <Text>{formatLocalizedDate({ dateTime, language })}</Text>
        </VStack>
        <Text size="md">{format(dateTime, 'p', language)}</Text>
        {showIcon ? (
          <Icon variant="back" size="4" transform={[{ rotate: '180deg' }]} aria-hidden />
        ) : null}
      </CardWrapper>
    </Pressable>
  );
}
