import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { getCountdownValue } from '@/utils/intl/date-time';

const twoDigits = (value: number): string => String(value).padStart(2, '0');

const Tile = ({ value, testID }: { value: string; testID: string }) => (
  <Box
    testID={testID}
    width="54px"
    height="54px"
    alignItems="center"
    justifyContent="center"
    borderRadius="8px"
    bg="white"
  >
    <Text variant="headerOne" mb="$0" bold>
      {value}
    </Text>
  </Box>
);

/** Minutes and seconds until a moment. */
export function Countdown({
  endTime,
  onFinish,
  useClockStyle = false,
}: {
  endTime: number;
  /** Called once, when the time is up. */
  onFinish?: () => void;
  useClockStyle?: boolean;
}) {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  const isOver = now >= endTime;
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver]);
  if (isOver && onFinish) return null;

  const left = getCountdownValue(endTime - now);
  const [minutes, seconds] = [twoDigits(left.minutes), twoDigits(left.seconds)];
  return (
    <Box alignItems="center">
      <VisuallyHidden accessibilityLabel="timer" role="timer">
        {/* Every quarter of a minute: each change is read out. */}
        <View aria-live="assertive">
          <Text>{`${twoDigits(left.screenReaderMins)}:${twoDigits(left.screenReaderSec)}`}</Text>
        </View>
      </VisuallyHidden>
      {useClockStyle ? (
        <Box testID="countdown-clock" flexDirection="row" alignItems="center" aria-hidden>
          <Tile testID="minutes" value={minutes} />
          <Text variant="headerOne" mx="$2" mb="$0">
            :
          </Text>
          <Tile testID="seconds" value={seconds} />
        </Box>
      ) : (
        <Text aria-hidden>{`${minutes}:${seconds}`}</Text>
      )}
    </Box>
  );
}
