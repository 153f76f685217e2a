import type { ReactNode } from 'react';

import { UserJourneyFormLabel } from '@/components/loyalty/user-journey-form-label';
import { Box, HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import type { UserJourneyFields, UserJourneySteps } from '@/state/loyalty/quests/user-journey';

const Row = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$4',
  minHeight: '$14',
  py: '$3',
  pr: '$2',
  borderColor: 'token.border-color-default',
});

interface PreferenceRowProps {
  label: string;
  /** The control at the end of the row. */
  children: ReactNode;
  hideBottomBorder?: boolean;
  /** The challenge to complete the profile may give points for it. */
  steps: UserJourneySteps;
  fieldName: UserJourneyFields;
}

export function PreferenceRow({
  label,
  children,
  hideBottomBorder = false,
  steps,
  fieldName,
}: PreferenceRowProps) {
  const step = steps[fieldName];
  return (
    <Row borderBottomWidth={hideBottomBorder ? 0 : 1}>
      <Box flex={1}>
        {step ? (
          <UserJourneyFormLabel
            inline
            label={label}
            step={step}
            fieldName={fieldName}
            fieldType="boolean"
          />
        ) : (
          <Text>{label}</Text>
        )}
      </Box>
      {children}
    </Row>
  );
}
