import { Box, type BoxProps } from '@/ruv/components/box';
import { addWithConfig } from '@/ruv/kit/component';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

interface ProgressMeterProps extends BoxProps {
  /** 0 to 100. */
  percentage: number;
  /** Looks of the filled part. */
  _progress?: BoxProps;
}

function Meter({ percentage, _progress, ...track }: ProgressMeterProps) {
  const formatMessage = useFormatMessage();
  return (
    <Box
      width="full"
      height="8px"
      borderRadius={10}
      borderWidth={1}
      borderColor={primitive.$blackOpacity10}
      bg={primitive.$blackOpacity10}
      overflow="hidden"
      role="progressbar"
      aria-label={formatMessage({ id: 'mirels' })}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      {...track}
    >
      <Box
        height="full"
        borderRadius={10}
        bg="token.icon-active"
        {..._progress}
        width={`${Math.min(Math.max(percentage, 0), 100)}%`}
      />
    </Box>
  );
}

/** How near the guest's points are to something. */
export const ProgressMeter = addWithConfig(Meter);
