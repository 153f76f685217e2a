import type { ReactNode } from 'react';

import { Modal, ModalContent } from '@/components/modal';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import { useFormatMessage } from '@/state/intl/format-message';

import { NutritionDisclaimer } from './nutrition-disclaimer';

/** The page over a product that says what is in it, with the law's words at its end. */
export function NutritionPage({
  onDismiss,
  children,
}: {
  onDismiss: () => void;
  children: ReactNode;
}) {
  const formatMessage = useFormatMessage();
  const { featureDisclaimers } = useFeatureDisclaimers();
  return (
    <Modal
      amplitudeEventData={{ modalAppearanceEventMessage: 'Nutritional Information' }}
      header={formatMessage({ id: 'nutritionalInformationAndAllergen' })}
      headerTextIsBelowCloseButton
      backgroundColor="token.background-default"
      onDismiss={onDismiss}
    >
      <ModalContent testID="nutrition-modal" width="full" maxWidth="600px" alignSelf="center">
        {children}
        <NutritionDisclaimer content={featureDisclaimers?.calorie?.localeRaw} />
      </ModalContent>
    </Modal>
  );
}
