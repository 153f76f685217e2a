import { useOrderNumber } from '@/components/order/order-number';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { Span } from '@/ruv/components/text';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';
import { useStoreContext } from '@/state/store';
import { getConfigValue } from '@/utils/environment';
import { readableHour, TWELVE_HOUR_TIME_PARSE_FORMAT } from '@/utils/restaurant/time';

import { Block, BlockHeading, BlockText } from './pieces';

/** What pays without being a brand of card. A brand is called the same everywhere. */
const NAMES = {
  APPLE_PAY: 'applePay',
  CREDIT: 'card',
  GIFT_CARD: 'giftCard',
  GOOGLE_PAY: 'googlePay',
  PAYPAL: 'paypal',
  VENMO: 'venmo',
} as const;

export function describePayment(
  payment: OrderFragment['cart']['payment'],
  formatMessage: FormatMessage,
): string | undefined {
  if (payment?.cardType === 'CASHAPP') return formatMessage({ id: 'cashAppPay' });
  if (!payment?.cardType || !payment.ccLast4) return undefined;
  const { cardType, ccLast4 } = payment;
  const id = cardType in NAMES ? NAMES[cardType as keyof typeof NAMES] : undefined;
  const name = id ? formatMessage({ id }) : cardType.replace('_', ' ');
  return formatMessage({ id: 'paymentXEndingInY' }, { cardType: name, ccLast4 });
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <BlockText>
    <Span bold>{`${label}: `}</Span>
    {value}
  </BlockText>
);

/** By which number the order goes, how it was paid, and when it was placed. */
export function DeliveryOrderDetails({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const orderNumber = useOrderNumber(serverOrder);
  const payment = describePayment(serverOrder.cart.payment, formatMessage);
  const time = readableHour({
    timeISOString: serverOrder.createdAt,
    timeFormat: getConfigValue({ key: 'timeFormat', defaultValue: TWELVE_HOUR_TIME_PARSE_FORMAT }),
    storeTimeZone: store.timezone || undefined,
  });
  return (
    <Block testID="delivery-order-details">
      <BlockHeading>{formatMessage({ id: 'orderDetailsHeading' })}</BlockHeading>
      {orderNumber ? (
        <Fact label={formatMessage({ id: 'orderNumber' })} value={orderNumber} />
      ) : null}
      {payment ? <Fact label={formatMessage({ id: 'payment' })} value={payment} /> : null}
      <Fact label={formatMessage({ id: 'orderTime' })} value={time} />
    </Block>
  );
}
