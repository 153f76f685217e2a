import { ScrollView, useWindowDimensions } from 'react-native';

import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { Currency } from '@/components/currency';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { OrderItem } from './order-item';
import { OrderPricesDetails, OrderRewardDetails, TotalsRow } from './prices';

/** The part of the window that the sheet's list may fill before it scrolls. */
const HIGHEST = 0.75;

interface Props {
  showModal: boolean;
  onCloseModal: () => void;
  serverOrder: OrderFragment;
}

/** The whole order, line by line, with its bill. */
export function ModalOrderDetails({ showModal, onCloseModal, serverOrder }: Props) {
  const formatMessage = useFormatMessage();
  const { height } = useWindowDimensions();
  const { cart, loyaltyTransaction } = serverOrder;
  return (
    <ActionsheetWrapper
      isOpen={showModal}
      onClose={onCloseModal}
      aria-label={formatMessage({ id: 'orderDetailsHeading' })}
      onOpenEventMessage="View Order Details"
    >
      <ActionsheetContent>
        <ScrollView
          testID="order-details-sheet"
          style={{ width: '100%', maxHeight: height * HIGHEST }}
          contentContainerStyle={{ paddingVertical: 24 }}
        >
          {cart.cartEntries?.map((line) =>
            line ? <OrderItem key={line.lineId} cartEntry={line} /> : null,
          )}
          <OrderPricesDetails serverOrder={serverOrder} />
          {loyaltyTransaction ? (
            <OrderRewardDetails loyaltyTransaction={loyaltyTransaction} />
          ) : null}
          <TotalsRow>
            <Text bold>{formatMessage({ id: 'total' })}</Text>
            <Currency isBold amount={cart.totalCents ?? 0} textProps={{ size: 'md' }} />
          </TotalsRow>
        </ScrollView>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
