import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { LoyaltyQuestStepStatus } from '@/generated/graphql-gateway/enums';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import {
  isCompletedFieldSeen,
  markCompletedFieldAsSeen,
  type UserJourneyFields,
  type UserJourneyStep,
} from '@/state/loyalty/quests/user-journey';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

const Row = HStack.withConfig({ alignItems: 'center', flexWrap: 'wrap', gap: '$2', flexShrink: 1 });
const PointsBadge = HStack.withConfig({
  alignItems: 'center',
  gap: '$1',
  px: '$2',
  borderWidth: 1,
  borderRadius: 'full',
});
const EARNED = { borderColor: primitive.zu.$dodBrown } as const;
const OPEN = {
  borderColor: 'transparent',
  bg: primitive.zu.$meltyYellowOpacity20,
} as const;

/** Told once: after the visit in which the guest sees what a field has earned, it is a plain field. */
function useIsSeen(fieldName: UserJourneyFields, isCompleted: boolean): boolean {
  const { loyaltyUserId } = useLoyaltyUserId();
  const [isSeen, setIsSeen] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsSeen(!loyaltyUserId || isCompletedFieldSeen(loyaltyUserId, fieldName));
      return () => {
        if (loyaltyUserId && isCompleted) markCompletedFieldAsSeen(loyaltyUserId, fieldName);
      };
    }, [loyaltyUserId, fieldName, isCompleted]),
  );
  return isSeen;
}

interface UserJourneyFormLabelProps {
  label: string;
  /** The field's step in the challenge to complete the profile. */
  step: UserJourneyStep;
  fieldName: UserJourneyFields;
  /** A switch, or something to type. */
  fieldType: 'boolean' | 'string';
  /** On a row, beside its switch. */
  inline?: boolean;
}

/** A field's label, with the points that filling it in brings. */
export function UserJourneyFormLabel({
  label,
  step,
  fieldName,
  fieldType,
  inline = false,
}: UserJourneyFormLabelProps) {
  const formatMessage = useFormatMessage();
  const isCompleted = step.status === LoyaltyQuestStepStatus.COMPLETED;
  const isSeen = useIsSeen(fieldName, isCompleted);
  const points = step.bonusPoints ?? 0;
  const text = <Text fontFamily={inline ? 'body' : 'heading'}>{label}</Text>;
  if (isSeen || points === 0) return text;

  const invitation: MessageId =
    fieldType === 'boolean' ? 'activateAndEarnMirels' : 'completeAndEarnMirels';
  return (
    <Row>
      {text}
      <PointsBadge {...(isCompleted ? EARNED : OPEN)}>
        <Icon variant="zuMirel" size="4" aria-hidden />
        <Text size="xs">
          {formatMessage({ id: isCompleted ? 'mirelsEarned' : invitation }, { points })}
        </Text>
      </PointsBadge>
    </Row>
  );
}
