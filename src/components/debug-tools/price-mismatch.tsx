/*
 * Draws a warning box for testers when the server's subtotal differs from the cart's, or when
 * pricing the order has failed. The two conditions are judged separately and each has its own
 * section, under a common head with the order's id and status. If neither holds, nothing is drawn.
 */
import type { ReactNode } from 'react';

import { Currency } from '@/components/currency';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

const White = Text.withConfig({ variant: 'copyOne', color: 'white' });

/**
 * Text is set in white and to the right. Any other child is drawn as it comes and has to bring its
 * own colour, as the amounts below do; without a child only the label remains.
 */
const LineItem = ({ label, children }: { label: string; children?: ReactNode }) => (
  <HStack justifyContent="space-between" gap="$4">
    <White flexShrink={0}>{label}</White>
    {typeof children === 'string' ? (
      <White flexShrink={1} textAlign="right">
        {children}
      </White>
    ) : (
      children
    )}
  </HStack>
);

const Title = ({ children }: { children: string }) => (
  <HStack alignItems="center" gap="$2" mt="$2">
    <Icon variant="warning" color="white" aria-hidden />
    <White bold textTransform="uppercase" flexShrink={1}>
      {children}
    </White>
  </HStack>
);

/**
 * The keys have to match the flags in `orderInjectionErrors`, and their order here is the order in
 * which the errors are listed.
 */
const ERROR_TEXTS = {
  isStoreAvailabilityError: 'Store Availability Error',
  isTimeoutError: 'Timeout Error',
  isMenuError: 'Menu Error',
  isConfigurationError: 'Configuration Error',
  isUnknownError: 'Unknown Error',
} as const;

interface Props {
  /** The cart's own total, in cents. */
  requestedAmountCents: number;
  /**
   * May be undefined, so each read of it below is optional.
   */
  serverOrder: OrderFragment | undefined;
  priceOrderFailure: boolean;
  isOrderPricingRetryInProgress: boolean;
}

/** Tells testers when the restaurant's price isn't the one that the cart has worked out. */
export function PriceMismatchInternalOnly({
  requestedAmountCents,
  serverOrder,
  priceOrderFailure,
  isOrderPricingRetryInProgress,
}: Props) {
  const formatMessage = useFormatMessage();
  const subtotal = serverOrder?.cart.subTotalCents;
  // A subtotal of 0 or none counts as not priced yet and not as a difference. Against a requested
  // 500, a subtotal of 600 is a mismatch, while 0 and 500 aren't.
  const hasMismatch = Boolean(subtotal) && subtotal !== requestedAmountCents;
  // A failure stays hidden while a retry is running, since it may yet be resolved. A mismatch
  // shows regardless, and then brings the failure section with it, because that section further
  // down asks only for `priceOrderFailure`.
  if (!hasMismatch && (!priceOrderFailure || isOrderPricingRetryInProgress)) return null;

  const errors = serverOrder?.orderErrors?.orderInjectionErrors;
  // Flags that are false or missing flatten away. With the timeout and menu flags set, the line
  // reads 'Timeout Error, Menu Error'.
  const errorTexts = Object.entries(ERROR_TEXTS).flatMap(([name, text]) =>
    errors?.[name as keyof typeof ERROR_TEXTS] ? text : [],
  );
  const deliveryStatus = serverOrder?.delivery?.status;
  // The fallback to 0 for the subtotal only satisfies the types: `hasMismatch` already requires a
  // subtotal other than 0.
  return (
    <VStack
      testID="price-mismatch"
      style={{ backgroundColor: Styles.color.primary }}
      p="16px"
      my="16px"
    >
      <Box borderBottomWidth={1} borderColor="white" mb="$2">
        <White bold>{formatMessage({ id: 'forInternalUseOnly' })}</White>
      </Box>
      <LineItem label="TOVAR Order ID">{serverOrder?.tovarOrderId}</LineItem>
      <LineItem label="Status">{serverOrder?.status}</LineItem>
      {deliveryStatus ? <LineItem label="Delivery Status">{deliveryStatus}</LineItem> : null}
      {hasMismatch ? (
        <>
          <Title>{formatMessage({ id: 'priceMismatchDetected' })}</Title>
          <LineItem label={formatMessage({ id: 'requestedAmount' })}>
            <Currency amount={requestedAmountCents} textProps={{ color: 'white' }} />
          </LineItem>
          <LineItem label={formatMessage({ id: 'subtotal' })}>
            <Currency amount={subtotal ?? 0} textProps={{ color: 'white' }} />
          </LineItem>
        </>
      ) : null}
      {priceOrderFailure ? (
        <>
          <Title>Pricing Error</Title>
          <LineItem label="Error Type">{errorTexts.join(', ')}</LineItem>
        </>
      ) : null}
    </VStack>
  );
}
