import { Box } from '@/ruv/components/box';
import { Icon, type IconProps, type IconVariant } from '@/ruv/components/icon';
import type { MessageId } from '@/state/intl/format-message';
import {
  CardTypes,
  kindOf,
  mapPaymentMethodCardTypes,
  type PaymentAccount,
  type PaymentKind,
} from '@/state/payment/payment-kinds';

/** With a border, for light grounds, and without one. */
type Icons = readonly [bordered: IconVariant, plain: IconVariant];

const BRANDS: Partial<Record<CardTypes, Icons>> = {
  [CardTypes.VISA]: ['visa', 'visaNoBorder'],
  [CardTypes.MASTERCARD]: ['mastercard', 'mastercard'],
  [CardTypes.AMEX]: ['amex', 'amex'],
  [CardTypes.DISCOVER]: ['discover', 'discoverNoBorder'],
  [CardTypes.DINERS]: ['diners', 'dinersNoBorder'],
  [CardTypes.JCB]: ['jcb', 'jcbNoBorder'],
};

/** A card shows its brand instead. */
export const LOOKS: Readonly<Record<PaymentKind, { name: MessageId; icons?: Icons }>> = {
  card: { name: 'card' },
  oneTimeCard: { name: 'card' },
  prepaid: { name: 'giftCard', icons: ['giftCard', 'giftCardNoBorder'] },
  cash: { name: 'cash', icons: ['cash', 'cashNoBorder'] },
  applePay: { name: 'applePay', icons: ['applepay', 'applepayNoBorder'] },
  googlePay: { name: 'googlePay', icons: ['googlePayBrand', 'googlePayBrand'] },
  paypal: { name: 'paypal', icons: ['paypal', 'paypalNoBorder'] },
  paypalAccount: { name: 'paypal', icons: ['paypal', 'paypalNoBorder'] },
  venmo: { name: 'venmo', icons: ['venmo', 'venmoNoBorder'] },
  cashApp: { name: 'cashAppPay', icons: ['cashApp', 'cashAppNoBorder'] },
};

const Placeholder = Box.withConfig({
  width: '24px',
  height: '20px',
  borderRadius: 4,
  bg: 'token.border-color-default',
});

export const getBrand = ({ credit }: PaymentAccount): CardTypes | null =>
  mapPaymentMethodCardTypes(credit?.cardType === 'MC' ? 'mc' : credit?.cardType);

function getIcons(method: PaymentAccount): Icons | undefined {
  const brand = getBrand(method);
  const kind = kindOf(method);
  return (brand && BRANDS[brand]) ?? (kind && LOOKS[kind].icons);
}

interface Props {
  paymentMethod: PaymentAccount | undefined;
  bordered?: boolean;
  size?: IconProps['size'];
}

/** The brand of a card or wallet. Its name stands beside it. */
export function PaymentMethodIcon({ paymentMethod, bordered = false, size = 'lg' }: Props) {
  const icons = paymentMethod && getIcons(paymentMethod);
  return icons ? (
    <Icon variant={icons[bordered ? 0 : 1]} size={size} aria-hidden />
  ) : (
    <Placeholder />
  );
}
