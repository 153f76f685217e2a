import { DeliveryLogo } from '@/components/checkout/totals/delivery-logo';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';

/** What the delivery partner wants to be said, with its logo. */
export function DeliveryDisclaimer() {
  const text = useFeatureDisclaimers().featureDisclaimers?.deliveryDisclaimer?.locale?.trim();
  if (!text) return null;
  return (
    <VStack>
      <Text variant="copyTwo" size="xs" textAlign="center">
        {text}
      </Text>
      <DeliveryLogo />
    </VStack>
  );
}
