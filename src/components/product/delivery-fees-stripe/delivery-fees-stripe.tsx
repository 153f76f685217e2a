import { useState } from 'react';

import { Box, HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { useFormatMoney } from '@/state/ui/money';

import { DeliveryFeesStripeModal } from './delivery-fees-stripe-modal';
import { useDeliveryFeesStripe } from './use-delivery-fees-stripe';

const Stripe = Box.withConfig({
  width: 'full',
  alignItems: 'center',
  gap: '$1',
  pb: { base: 0, md: '$2' },
  borderBottomWidth: { base: 0, md: 1 },
  borderColor: 'token.border-color-default',
});
const Line = Text.withConfig({ variant: 'copyTwo', textAlign: 'center', flexShrink: 1 });

/** Whole amounts go without their cents: there is little room. */
function useFormatShortMoney() {
  const { formatCurrencyForLocale, currencySymbol, currencyIsSuffix } = useFormatMoney();
  return (cents: number) => {
    if (cents % 100 !== 0) return formatCurrencyForLocale(cents);
    const amount = cents / 100;
    return currencyIsSuffix ? `${amount}${currencySymbol}` : `${currencySymbol}${amount}`;
  };
}

/** Says before the cart does what a delivery costs. */
export function DeliveryFeesStripe() {
  const formatMessage = useFormatMessage();
  const formatMoney = useFormatShortMoney();
  const { isDelivery } = useServiceModeContext();
  const [isExplained, setIsExplained] = useState(false);
  const stripe = useDeliveryFeesStripe();
  if (!isDelivery || !stripe) return null;
  const { minimum, smallCartFeeThreshold, current, tiers } = stripe;

  const tierTexts = tiers.map(({ tier, fees }, at) =>
    formatMessage(
      { id: at === tiers.length - 1 ? 'deliveryFeesStripeTierEnd' : 'deliveryFeesStripeTier' },
      { fees: formatMoney(fees), tier: formatMoney(tier) },
    ),
  );
  const titleTexts = [
    formatMessage({ id: 'higherPricesWarning' }),
    formatMessage({ id: 'deliveryFeesStripeTitleSuffix' }, { amount: formatMoney(minimum) }),
  ];
  return (
    <Stripe testID="delivery-fees-stripe">
      <HStack alignItems="center" justifyContent="center">
        {current ? (
          <IconButton
            iconName="info"
            width={12}
            height={12}
            aria-label={formatMessage({ id: 'taxesAndFeesButtonAriaLabel' })}
            onPress={() => setIsExplained(true)}
          />
        ) : null}
        <Line>
          <Span bold>{formatMessage({ id: 'deliveryFeesStripeTitle' })}</Span>
          {titleTexts.map((text) => ` • ${text}`)}
        </Line>
      </HStack>
      {tierTexts.length > 0 ? <Line>{tierTexts.join(' • ')}</Line> : null}
      {current ? (
        <DeliveryFeesStripeModal
          open={isExplained}
          onClose={() => setIsExplained(false)}
          fees={current}
          smallCartFeeThreshold={smallCartFeeThreshold}
        />
      ) : null}
    </Stripe>
  );
}
