import { useState } from 'react';

import { VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import type { SlotsSelections } from '@/state/menu/unified/slot-selections';

import { AllergensDisclaimer } from './allergens-disclaimer';
import { LegalDisclaimers } from './legal-disclaimers';
import { NutritionModal } from './nutrition-modal';
import { TextWithArrowButton } from './text-with-arrow-button';

interface Props {
  selectedProduct: MenuEntryDto;
  /** With the usual item in each slot that the guest left alone. */
  slotsSelections: SlotsSelections;
}

/** The end of a product's page: what is in it, and what has to be said of it. */
export function ProductNutritionInformation({ selectedProduct, slotsSelections }: Props) {
  const formatMessage = useFormatMessage();
  const hasAllergensSentence = useFlag(LaunchDarklyFlag.ENABLE_ALLERGENS_DISCLAIMER);
  const [isOpen, setIsOpen] = useState(false);
  if (!selectedProduct.nutrition) return null;
  return (
    <VStack gap="$2">
      <TextWithArrowButton
        messageId="nutritionalInformationAndAllergen"
        onPress={() => setIsOpen(true)}
      />
      <Header variant="headerThree" accessibilityLevel={3} mb="$0">
        {formatMessage({ id: 'information' })}
      </Header>
      {hasAllergensSentence ? (
        <AllergensDisclaimer allergens={selectedProduct.nutrition.allergens} />
      ) : null}
      <LegalDisclaimers />
      {isOpen ? (
        <NutritionModal
          selectedProduct={selectedProduct}
          slotsSelections={slotsSelections}
          onDismiss={() => setIsOpen(false)}
        />
      ) : null}
    </VStack>
  );
}
