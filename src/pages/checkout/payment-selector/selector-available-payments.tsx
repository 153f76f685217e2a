import { HStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { usePaymentContext } from '@/state/payment';
import { findKind, type PaymentAccount, type PaymentKind } from '@/state/payment/payment-kinds';
import { isUS } from '@/utils/environment';

interface Props {
  methods: readonly PaymentAccount[];
  /** Fewer of them can load a gift card. */
  isReload: boolean;
}

/** What else would be taken, at a glance. */
export function SelectorAvailablePayments({ methods, isReload }: Props) {
  const { canUseApplePay, canUseGooglePay } = usePaymentContext();
  const hasAmericanWallets = isUS && !isReload;
  const has = (kind: PaymentKind) => hasAmericanWallets && Boolean(findKind(methods, kind));
  const icons: [IconVariant, boolean][] = [
    ['giftCard', true],
    ['emptyCreditCard', true],
    ['paypalNoBorder', has('paypal')],
    ['venmoNoBorder', has('venmo')],
    ['applepayNoBorder', canUseApplePay],
    ['googlePayBrand', canUseGooglePay],
    ['cashAppWhiteBorder', has('cashApp')],
  ];
  return (
    <HStack height="32px" alignItems="center" justifyContent="flex-end" gap="$2" aria-hidden>
      {icons.map(([variant, isShown]) =>
        isShown ? <Icon key={variant} variant={variant} size="md" aria-hidden /> : null,
      )}
    </HStack>
  );
}
