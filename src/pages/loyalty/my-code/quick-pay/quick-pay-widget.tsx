import { PaymentMethod } from '@/features/payment/methods/payment-method';
import { Badge } from '@/ruv/components/badge';
import { HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Switch } from '@/ruv/components/switch';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { usePaymentContext } from '@/state/payment';

import { useQuickPayState } from './use-quick-pay-state';

const Card = VStack.withConfig({ width: 'full', gap: '$3', p: '$4', bg: 'white' });

function QuickPay({ isRedesign }: { isRedesign: boolean }) {
  const formatMessage = useFormatMessage();
  const { isOrbital, setIsQuickPayMethodSelected } = usePaymentContext();
  const {
    isQuickPayEnabled,
    isQuickPayAvailable,
    isLoading,
    isSaving,
    availablePaymentMethods,
    selectedId,
    handleToggle,
    handleSelection,
  } = useQuickPayState();
  const title = formatMessage({ id: 'quickPay' });
  return (
    <Card testID="quick-pay" borderRadius={isRedesign ? undefined : 'xl'}>
      <HStack alignItems="center" justifyContent="space-between" gap="$3">
        <HStack alignItems="center" gap="$2" flexShrink={1}>
          {isRedesign ? null : (
            <Badge variant="default-solid">{formatMessage({ id: 'newExclame' })}</Badge>
          )}
          <Header variant="headerTwo" mb="$0" flexShrink={1}>
            {title}
          </Header>
        </HStack>
        <Skeleton width="52px" height="32px" borderRadius="full" isLoaded={!isLoading}>
          <Switch
            aria-label={title}
            mr="$2"
            isChecked={isQuickPayEnabled}
            isDisabled={!isQuickPayAvailable || isSaving}
            onToggle={() => void handleToggle()}
          />
        </Skeleton>
      </HStack>
      {isRedesign ? null : <Text variant="copyTwo">{formatMessage({ id: 'payWithEase' })}</Text>}
      <PaymentMethod
        methods={availablePaymentMethods}
        selectedMethodId={selectedId}
        handleSelect={handleSelection}
        isOrbitalPaymentEnabled={isOrbital}
        isQuickPay
        setIsQuickPayMethodSelected={setIsQuickPayMethodSelected}
      />
    </Card>
  );
}

/** Pays at the counter with the code, from a card that the guest has stored. */
export function LoyaltyQuickPayWidget({ isRedesign = false }: { isRedesign?: boolean }) {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_ID_AND_PAY_FE);
  return isEnabled ? <QuickPay isRedesign={isRedesign} /> : null;
}
