import { Box } from '@/ruv/components/box';
import { Icon, type IconProps, type IconVariant } from '@/ruv/components/icon';
import {
  CardTypes,
  mapPaymentMethodCardTypes,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';

/** With a border, for light grounds, and without one. */
const ICONS: Partial<Record<CardTypes, readonly [bordered: IconVariant, plain: IconVariant]>> = {
  [CardTypes.VISA]: ['visa', 'visaNoBorder'],
  [CardTypes.MASTERCARD]: ['mastercard', 'mastercard'],
  [CardTypes.AMEX]: ['amex', 'amex'],
  [CardTypes.DISCOVER]: ['discover', 'discoverNoBorder'],
  [CardTypes.DINERS]: ['diners', 'dinersNoBorder'],
  [CardTypes.JCB]: ['jcb', 'jcbNoBorder'],
  [CardTypes.APPLE_PAY]: ['applepay', 'applepayNoBorder'],
  [CardTypes.GOOGLE_PAY]: ['googlePayBrand', 'googlePayBrand'],
  [CardTypes.PAYPAL]: ['paypal', 'paypalNoBorder'],
  [CardTypes.VENMO]: ['venmo', 'venmoNoBorder'],
  [CardTypes.CASH]: ['cash', 'cashNoBorder'],
  [CardTypes.CASHAPP]: ['cashApp', 'cashAppNoBorder'],
  [CardTypes.GIFT_CARD]: ['giftCard', 'giftCardNoBorder'],
};

const Placeholder = Box.withConfig({
  width: '24px',
  height: '20px',
  borderRadius: 4,
  bg: 'token.border-color-default',
});

export function getMethodKind(method: PaymentAccount): CardTypes | null {
  const { credit, prepaid, cash, paypal, venmo, cashapp } = method;
  if (credit) return mapPaymentMethodCardTypes(credit.cardType === 'MC' ? 'mc' : credit.cardType);
  if (prepaid) return CardTypes.GIFT_CARD;
  if (cash) return CardTypes.CASH;
  if (paypal) return CardTypes.PAYPAL;
  if (venmo) return CardTypes.VENMO;
  return cashapp ? CardTypes.CASHAPP : null;
}

interface Props {
  paymentMethod: PaymentAccount | undefined;
  bordered?: boolean;
  size?: IconProps['size'];
}

/** The brand of a card or wallet. Its name stands beside it. */
export function PaymentMethodIcon({ paymentMethod, bordered = false, size = 'lg' }: Props) {
  const kind = paymentMethod && getMethodKind(paymentMethod);
  const variants = kind ? ICONS[kind] : undefined;
  return variants ? (
    <Icon variant={variants[bordered ? 0 : 1]} size={size} aria-hidden />
  ) : (
    <Placeholder />
  );
}
