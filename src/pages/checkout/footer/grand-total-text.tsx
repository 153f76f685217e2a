import { GrandTotalLabel } from '@/components/checkout/totals/rows';
import { Currency } from '@/components/currency';
import { useCartContext } from '@/pages/cart/context';
import { SkeletonStyled, TotalContainer } from '@/pages/cart/footer/pieces';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCheckoutContext } from '../state/context';

interface Props {
  /** The page still loads: a delivery's tip comes with what it shows then. */
  isFirstLoad: boolean;
}

/** What the guest will pay, right above the button that orders. */
export function GrandTotalText({ isFirstLoad }: Props) {
  const formatMessage = useFormatMessage();
  const { serverOrder } = useCartContext();
  const { totals, isCheckoutLoading, isPricePending } = useCheckoutContext();
  if (isPricePending || isFirstLoad) {
    return <SkeletonStyled width="120px" alignSelf="center" mb="$2" />;
  }
  // An order that can't be priced isn't free.
  if (!serverOrder) return null;
  return (
    <TotalContainer justifyContent="center" mb="$2" aria-busy={isCheckoutLoading}>
      <GrandTotalLabel size="lg">{`${formatMessage({ id: 'total' })}: `}</GrandTotalLabel>
      <Currency isBold amount={totals.grandTotal} testID="grand-total" textProps={{ size: 'lg' }} />
    </TotalContainer>
  );
}
