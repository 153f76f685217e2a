import type { ReactNode } from 'react';

import { GrandTotalLabel } from '@/components/checkout/totals/rows';
import { Currency } from '@/components/currency';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCartContext } from '../context';
import {
  CartItemOfferDiscount,
  CartItemOfferDiscountSkeleton,
} from '../lines/offers/cart-item-offer-discount';
import { useDiscountToShow } from '../lines/offers/use-discount-to-show';
import { SkeletonStyled, TotalContainer } from './pieces';

interface Props {
  /** Says that a delivery is too small. */
  priceTooLowCmp?: ReactNode;
  CTAButton: ReactNode;
  isLoading: boolean;
  /** In cents. */
  orderTotal: number;
  /** False when nobody can say what the order costs. */
  hasTotal?: boolean;
}

/** What stays in sight below the cart: what the order costs, and the way on. */
export function CheckOutStickyFooter({
  priceTooLowCmp,
  CTAButton,
  isLoading,
  orderTotal,
  hasTotal = true,
}: Props) {
  const formatMessage = useFormatMessage();
  const { priceOrderFailure } = useCartContext();
  const discountOffer = useDiscountToShow();
  const Discount = isLoading ? CartItemOfferDiscountSkeleton : CartItemOfferDiscount;
  const total =
    priceOrderFailure || !hasTotal ? null : (
      <TotalContainer>
        <GrandTotalLabel size="lg">{`${formatMessage({ id: 'total' })}: `}</GrandTotalLabel>
        <Currency isBold amount={orderTotal} testID="grand-total" textProps={{ size: 'lg' }} />
      </TotalContainer>
    );
  return (
    <VStack testID="cart-payment" width="full" alignItems="center" gap="$3">
      {discountOffer ? <Discount selectedLoyaltyOffer={discountOffer} /> : null}
      {priceTooLowCmp}
      {isLoading ? <SkeletonStyled /> : total}
      {CTAButton}
    </VStack>
  );
}
