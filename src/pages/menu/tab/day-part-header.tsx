import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { isSectionRoute } from '@/utils/routing/route-predicates';
import { useRoute } from '@/utils/routing/use-route';

import { formatDate } from './day-part-texts';
import { useDayPartSelector } from './use-day-part-selector';

/** Says above the menu until when breakfast is served, while it is. */
export function MenuTileGridHeader() {
  const formatMessage = useFormatMessage();
  const { pathname } = useRoute();
  const { region, language } = useLocale();
  const { breakfastInterval } = useDayPartSelector();
  if (!breakfastInterval || isSectionRoute(pathname)) return null;
  const endDateHours = formatDate({ date: breakfastInterval.endTime, region, language });
  if (!endDateHours) return null;
  return (
    <Container>
      <SunriseIcon />
      <DaypartHoursText>
        {formatMessage({ id: 'breakfastDayPartHours' }, { endDateHours })}
      </DaypartHoursText>
    </Container>
  );
}

const Container = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$2',
  px: '$4',
  py: '$3',
});
const SunriseIcon = Icon.withConfig({ variant: 'zuSunrise', size: '$6', 'aria-hidden': true });
const DaypartHoursText = Text.withConfig({ bold: true, flexShrink: 1 });
