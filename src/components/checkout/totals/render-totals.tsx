import type { OrderFragment } from '@/generated/graphql-gateway';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { getFeesByGroup } from '@/state/order/fees';

import { AmountLine } from './amount-line';
import { useNameFee } from './use-name-fee';

export type ShownCart = Partial<Pick<OrderFragment['cart'], 'subTotalCents' | 'fees'>>;

interface Props {
  cart: ShownCart | null | undefined;
  /** Both in cents. */
  otherDiscountAmount: number;
  rewardDiscount: number | undefined;
  isLoading?: boolean;
}

/** What the guest saves, what the food costs, and what the restaurant adds to it. */
export function RenderTotals({ cart, otherDiscountAmount, rewardDiscount, isLoading }: Props) {
  const formatMessage = useFormatMessage();
  const fees = getFeesByGroup(cart?.fees?.filter((fee) => fee !== null));
  const nameFee = useNameFee();
  return (
    <>
      {rewardDiscount ? (
        <AmountLine
          label={formatMessage({ id: 'rewardSavings' })}
          amount={rewardDiscount}
          prefix="- "
          color={primitive.zu.$crunchyGreen}
          testID="reward-savings"
          isLoading={isLoading}
        />
      ) : null}
      {otherDiscountAmount ? (
        <AmountLine
          label={formatMessage({ id: 'comboOfferSavings' })}
          amount={otherDiscountAmount}
          prefix="- "
          testID="discount-savings"
          isLoading={isLoading}
        />
      ) : null}
      <AmountLine
        label={formatMessage({ id: 'subtotal' })}
        amount={Math.max(cart?.subTotalCents ?? 0, 0)}
        testID="subtotal"
        isLoading={isLoading}
      />
      {Object.entries(fees).map(([group, cents]) => (
        <AmountLine
          key={group}
          label={nameFee(group)}
          labelTestID={`fee-name-${group}`}
          amount={cents}
          testID={`fee-amount-${group}`}
          isLoading={isLoading}
        />
      ))}
    </>
  );
}
