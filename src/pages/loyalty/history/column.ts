import { Box } from '@/ruv/components/box';
import { WEB_SMALL_MAX_WIDTH } from '@/utils/constants';

export const HistoryColumn = Box.withConfig({
  width: 'full',
  maxWidth: `${WEB_SMALL_MAX_WIDTH}px`,
  alignSelf: 'center',
  p: '$4',
});
