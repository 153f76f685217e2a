import { useOrderNumber } from '@/components/order/order-number';
import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { VStack } from '@/ruv/components/box';
import { Header, Span, Text } from '@/ruv/components/text';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';
import { getLocalizedServiceMode } from '@/state/service-mode/modes';
import { formatMoment } from '@/utils/intl/format-moment';

import { usePickupTime } from '../confirmation/pickup-time';

const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text accessible aria-label={`${label} ${value}`}>
    <Span bold>{label}</Span>
    {` ${value}`}
  </Text>
);

function writeAddress(
  address: UserOrderFragment['cart']['storeAddress'],
  formatMessage: FormatMessage,
): string {
  const { addressLine1, addressLine2, city, state, zip } = address ?? {};
  const unit = addressLine2 && formatMessage({ id: 'unitNumber' }, { unitNumber: addressLine2 });
  return [addressLine1, unit, city, state, zip].filter(Boolean).join(', ');
}

/** When, where and how the order was had. */
export function ReceiptHeadInfo({ order }: { order: UserOrderFragment }) {
  const formatMessage = useFormatMessage();
  const orderNumber = useOrderNumber(order);
  const { pickupDate } = usePickupTime(order);
  const locale = formatMessage({ id: 'localeDateTime' });
  const labelOf = (id: 'orderNumber' | 'orderTime' | 'pickUpTime' | 'location') =>
    `${formatMessage({ id })}:`;
  return (
    <VStack gap="$1" py="$4">
      <Header variant="headerTwo" accessibilityLevel={2} mb="$1">
        {formatMessage({ id: 'orderDetailsHeading' })}
      </Header>
      <Text>
        {formatMoment(order.createdAt, locale, {
          month: 'short',
          day: 'numeric',
          year: 'numeric',
        })}
      </Text>
      {orderNumber ? <Fact label={labelOf('orderNumber')} value={orderNumber} /> : null}
      <Fact
        label={labelOf('orderTime')}
        value={formatMoment(order.createdAt, 'en-us', {
          hour: 'numeric',
          minute: 'numeric',
          timeZoneName: 'short',
        })}
      />
      <Fact
        label={formatMessage({ id: 'method' }, { serviceMode: '' }).trim()}
        value={getLocalizedServiceMode(order.cart.serviceMode, formatMessage)}
      />
      {order.fireOrderIn ? (
        <Fact
          label={labelOf('pickUpTime')}
          value={formatMoment(pickupDate, locale, {
            hour: 'numeric',
            minute: 'numeric',
          })}
        />
      ) : null}
      <Fact
        label={labelOf('location')}
        value={writeAddress(order.cart.storeAddress, formatMessage)}
      />
    </VStack>
  );
}
