import { Picture } from '@/components/picture';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import {
  readableTimeInterval,
  SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT,
  type DayName,
  type OperatingHours,
} from '@/utils/restaurant/time';

import type { StoreDetails } from './use-get-store-details';

export const GREY = 'blackOpacity.70';
export const Separator = Box.withConfig({ height: '1px', bg: 'blackOpacity.10', my: '$4' });
const SectionTitle = Header.withConfig({ variant: 'headerThree', mb: '$2' });

const Row = ({ icon, text }: { icon: IconVariant; text: string }) => (
  <HStack alignItems="center" mb="$2" space="$2">
    <Box width="40px" height="22px" alignItems="center" aria-hidden>
      <Icon variant={icon} color={GREY} aria-hidden />
    </Box>
    <Text color={GREY} flexShrink={1}>
      {text}
    </Text>
  </HStack>
);

/** How guests get their food there. */
export function WaysToOrder({ store }: { store: StoreDetails }) {
  const formatMessage = useFormatMessage();
  const {
    getStoreServiceModeStatuses,
    isMobileOrderingAvailable,
    isOpenForDelivery,
    isOpenForPickup,
  } = useStoreAvailabilityFns();
  const isMobile = isMobileOrderingAvailable(store);
  const delivery = getStoreServiceModeStatuses(store).find(
    ({ serviceMode }) => serviceMode === ServiceMode.DELIVERY,
  );
  if (!isMobile && !isOpenForDelivery(store) && !isOpenForPickup(store)) return null;
  return (
    <>
      <SectionTitle accessibilityLevel={2}>{formatMessage({ id: 'waysToOrder' })}</SectionTitle>
      {isMobile ? (
        <Row icon="mobile" text={formatMessage({ id: 'mobileOrderingAndPickup' })} />
      ) : null}
      {delivery?.available ? (
        <Row icon="delivery" text={formatMessage({ id: 'delivery' })} />
      ) : null}
      <Separator />
    </>
  );
}

export function Amenities({ amenities }: Pick<StoreDetails, 'amenities'>) {
  const formatMessage = useFormatMessage();
  const shown = (amenities ?? []).filter((amenity) => amenity?.icon?.asset);
  if (shown.length === 0) return null;
  return (
    <>
      <SectionTitle accessibilityLevel={2}>
        {formatMessage({ id: 'inStoreAmenities' })}
      </SectionTitle>
      {shown.map((amenity, at) => (
        <HStack key={at} alignItems="center" mb="$2" space="$2">
          <Picture
            image={amenity.icon}
            width="40px"
            height="30px"
            alt={amenity.name?.locale ?? ''}
            objectFitContain
          />
          <Text color={GREY} flexShrink={1}>
            {amenity.name?.locale ?? ''}
          </Text>
        </HStack>
      ))}
      <Separator />
    </>
  );
}

const DAYS: readonly [MessageId, DayName][] = [
  ['monday', 'mon'],
  ['tuesday', 'tue'],
  ['wednesday', 'wed'],
  ['thursday', 'thr'],
  ['friday', 'fri'],
  ['saturday', 'sat'],
  ['sunday', 'sun'],
];

function WeeklyHours({ titleId, hours }: { titleId: MessageId; hours: OperatingHours }) {
  const formatMessage = useFormatMessage();
  const write = readableTimeInterval({
    fallbackMessage: formatMessage({ id: 'hoursOfOperationFallbackMessage' }),
    open24HoursMessage: formatMessage({ id: 'open24Hours' }),
    timeFormat: SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT,
  });
  return (
    <VStack mb="$4">
      <SectionTitle accessibilityLevel={2}>{formatMessage({ id: titleId })}</SectionTitle>
      {DAYS.map(([nameId, day]) => (
        <HStack key={day} justifyContent="space-between" mb="$1">
          <Text color={GREY}>{formatMessage({ id: nameId })}</Text>
          <Text color={GREY}>{write(hours[`${day}Open`], hours[`${day}Close`])}</Text>
        </HStack>
      ))}
    </VStack>
  );
}

/** The week, for each way in. */
export function Hours({ store }: { store: StoreDetails }) {
  const { isServiceModeCapable } = useStoreAvailabilityFns();
  const has = (...modes: ServiceMode[]) => modes.some((mode) => isServiceModeCapable(store, mode));
  const sections: [MessageId, OperatingHours | null | undefined, boolean][] = [
    ['dineInHours', store.diningRoomHours, has(ServiceMode.EAT_IN, ServiceMode.TAKEOUT)],
    ['driveThruHours', store.driveThruHours, has(ServiceMode.DRIVE_THRU)],
    [
      'mobileOrderDriveThruHours',
      store.mobileOrderDriveThruHours,
      has(ServiceMode.MOBILE_ORDER_DRIVE_THRU),
    ],
  ];
  return sections.map(([titleId, hours, isShown]) =>
    hours && isShown ? <WeeklyHours key={titleId} titleId={titleId} hours={hours} /> : null,
  );
}
