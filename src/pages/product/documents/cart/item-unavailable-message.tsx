import { Picture } from '@/components/picture';
import { formatDate } from '@/pages/menu/tab/day-part-texts';
import type { ImageReference } from '@/remote/build-image-url';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  getMenuItemDayParts,
  isAvailableForActiveDayParts,
  isValidDayPart,
  transformDateWithTimeString,
  type DayPartDefinition,
} from '@/state/menu/day-parts';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';

import { useProductWizardContext } from '../context';

/** Whether the product is served at this time of day; that may change while the page is open. */
export function useProductAvailability() {
  const { dayParts, activeDayParts } = useMenuDayPartsContext();
  const { selectedProduct } = useProductWizardContext();
  return {
    dayParts,
    itemDayParts: getMenuItemDayParts(selectedProduct),
    isItemAvailableForDaypart:
      dayParts.length === 0 ||
      isAvailableForActiveDayParts({ activeDayParts, menuData: selectedProduct }),
  };
}

/** Of the product's day parts the one that begins or ends nearest to now. */
export function findNearestDayPart(
  dayParts: readonly DayPartDefinition[],
  itemDayParts: readonly string[],
  now = new Date(),
) {
  const byNearness = dayParts
    .filter(isValidDayPart)
    .filter(({ key }) => itemDayParts.includes(key.toLowerCase()))
    .map((dayPart) => {
      const startTime = transformDateWithTimeString(dayPart.startTime, now);
      const endTime = transformDateWithTimeString(dayPart.endTime, now);
      const distances = [startTime, endTime].map((time) => Math.abs(Number(time) - Number(now)));
      const isEarly = now < startTime;
      const time = isEarly ? startTime : endTime;
      return { dayPart, isEarly, time, distance: Math.min(...distances) };
    })
    .toSorted((one, other) => one.distance - other.distance);
  return byNearness[0];
}

/** In place of the button, when the product isn't served now. */
export function ItemUnavailableMessage() {
  const formatMessage = useFormatMessage();
  const { region, language } = useLocale();
  const { dayParts, itemDayParts } = useProductAvailability();
  const nearest = findNearestDayPart(dayParts, itemDayParts);
  if (!nearest) return null;

  const { dayPart, isEarly } = nearest;
  const name = (dayPart.displayName?.locale || dayPart.key).toLowerCase();
  const time = formatDate({ date: nearest.time, region, language }) ?? '';
  const icon = 'icon' in dayPart ? (dayPart.icon as ImageReference | null) : null;
  return (
    <HStack width="full" alignItems="center" justifyContent="center" gap="$3">
      {icon ? <Picture image={icon} alt="" width="40px" height="40px" objectFitContain /> : null}
      <VStack flexShrink={1}>
        <Header variant="headerThree" mb="$0">
          {formatMessage(
            { id: isEarly ? 'daypartBeforeStartTime' : 'daypartAfterEndTime' },
            { dayPart: name },
          )}
        </Header>
        <Text variant="copyTwo">
          {isEarly
            ? formatMessage({ id: 'daypartStartsAt' }, { startTime: time })
            : formatMessage({ id: 'daypartEndsAt' }, { endTime: time })}
        </Text>
      </VStack>
    </HStack>
  );
}
