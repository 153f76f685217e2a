import type { ReactNode } from 'react';

import { geographicalFeeLabelIdMap } from '@/components/checkout/delivery-fees/labels';
import { useNameFee } from '@/components/checkout/totals/use-name-fee';
import { Currency } from '@/components/currency';
import { getDeliveryFees } from '@/components/order/delivery-fees';
import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { HStack, VStack } from '@/ruv/components/box';
import { Text, type TextProps } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { computeOtherDiscountAmount } from '@/state/loyalty/discounts';
import { DiscountTypes } from '@/state/menu/menu-object-types';
import { getFeesByGroup } from '@/state/order/fees';

type Cart = UserOrderFragment['cart'];

/** What the guest's points have paid for, in cents. */
export const getRewardsDiscount = (discounts: Cart['discounts']): number =>
  (discounts ?? []).reduce(
    (sum, one) => (one?.name === DiscountTypes.REWARDS_DISCOUNTS ? sum + (one.value ?? 0) : sum),
    0,
  );

interface RowProps {
  label: string;
  cents?: number;
  prefix?: string;
  textProps?: TextProps;
  isBold?: boolean;
  children?: ReactNode;
}

const Row = ({ label, cents, prefix, textProps, isBold, children }: RowProps) => (
  <HStack justifyContent="space-between" gap="$3">
    <Text flexShrink={1} bold={isBold} {...textProps}>
      {label}
    </Text>
    {children ?? <Currency amount={cents} prefix={prefix} isBold={isBold} textProps={textProps} />}
  </HStack>
);

function DeliveryRows({ delivery }: { delivery: NonNullable<UserOrderFragment['delivery']> }) {
  const formatMessage = useFormatMessage();
  const fees = getDeliveryFees({ delivery });
  const geographicalId =
    geographicalFeeLabelIdMap[delivery.dropoff?.state ?? ''] ?? 'geographicalFee';
  const rows = [
    [geographicalId, fees.geographicalFeeCents],
    ['serviceFee', fees.serviceFeeCents],
    ['smallCartFee', fees.smallCartFeeCents],
  ] as const;
  return (
    <>
      <Row label={`${formatMessage({ id: 'deliveryFee' })}:`} cents={fees.feeCents}>
        {fees.isFreeDelivery ? (
          <HStack>
            <Text>{`${formatMessage({ id: 'free' })}\u00a0`}</Text>
            {fees.deliveryFeeDiscountCents > 0 ? (
              <Currency
                amount={fees.deliveryFeeDiscountCents}
                textProps={{ textDecorationLine: 'line-through' }}
              />
            ) : null}
          </HStack>
        ) : null}
      </Row>
      {rows.map(([id, cents]) =>
        cents > 0 ? <Row key={id} label={`${formatMessage({ id })}:`} cents={cents} /> : null,
      )}
      <Row label={`${formatMessage({ id: 'tip' })}:`} cents={fees.tipCents} />
    </>
  );
}

/** What the order came to, and why. */
export function ReceiptDetails({ order }: { order: UserOrderFragment }) {
  const formatMessage = useFormatMessage();
  const nameFee = useNameFee();
  const hasFees = useFlag(LaunchDarklyFlag.ENABLE_FEES_ON_ORDER_RECEIPT);
  const hasDiscounts = useFlag(LaunchDarklyFlag.ENABLE_DISCOUNTS_ON_ORDER_RECEIPT);
  const { cart, delivery } = order;
  const fees = hasFees ? getFeesByGroup(cart.fees?.filter((fee) => fee !== null)) : {};
  const otherDiscounts = hasDiscounts ? computeOtherDiscountAmount(cart.discounts) : 0;
  const rewardSavings = getRewardsDiscount(cart.discounts);
  return (
    <VStack py="$4" gap="$2" testID="receipt-totals">
      {Object.entries(fees).map(([group, cents]) => (
        <Row key={group} label={nameFee(group)} cents={cents} />
      ))}
      {delivery ? <DeliveryRows delivery={delivery} /> : null}
      {otherDiscounts ? (
        <Row label={formatMessage({ id: 'otherDiscounts' })} cents={otherDiscounts} prefix=" - " />
      ) : null}
      {rewardSavings ? (
        <Row
          label={formatMessage({ id: 'rewardSavings' })}
          cents={rewardSavings}
          prefix=" - "
          textProps={{ color: primitive.zu.$crunchyGreen }}
        />
      ) : null}
      <Row label={formatMessage({ id: 'subtotal' })} cents={cart.subTotalCents ?? 0} />
      <Row label={formatMessage({ id: 'tax' })} cents={cart.taxCents ?? 0} />
      <VStack my="$3">
        <Row
          isBold
          label={formatMessage({ id: 'total' })}
          cents={cart.totalCents ?? 0}
          textProps={{ size: 'lg' }}
        />
      </VStack>
    </VStack>
  );
}
