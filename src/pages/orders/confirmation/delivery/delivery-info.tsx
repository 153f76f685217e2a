import type { OrderFragment } from '@/generated/graphql-gateway';
import { useFormatMessage } from '@/state/intl/format-message';

import { Block, BlockHeading, BlockText } from './pieces';

/** Where and to whom the order goes. */
export function DeliveryInfo({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const { cart, delivery } = serverOrder;
  const { addressLine1, addressLine2, city, state, zip, phoneNumber } = delivery?.dropoff ?? {};
  return (
    <Block testID="delivery-info">
      <BlockHeading>{formatMessage({ id: 'deliveryInfo' })}</BlockHeading>
      {cart.customerName ? <BlockText data-private>{cart.customerName}</BlockText> : null}
      <BlockText data-private>
        {[
          addressLine1,
          addressLine2 && formatMessage({ id: 'unitNumber' }, { unitNumber: addressLine2 }),
          `${city ?? ''}, ${state ?? ''} ${zip ?? ''}`,
        ]
          .filter(Boolean)
          .join('\n')}
      </BlockText>
      {phoneNumber ? <BlockText data-private>{phoneNumber}</BlockText> : null}
      {delivery?.instructions ? (
        <BlockText data-private>
          {`${formatMessage({ id: 'deliveryInstructions' })}:\n${delivery.instructions}`}
        </BlockText>
      ) : null}
    </Block>
  );
}
