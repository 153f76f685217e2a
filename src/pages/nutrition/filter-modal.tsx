import { useState } from 'react';

import { UnstyledButton } from '@/components/common/unstyled-button';
import { Modal, ModalContent } from '@/components/modal';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import type { IdentifiedFilter, IdentifiedFilterGroup } from './filters';

interface Props {
  /** What the button said that opened it; screen readers hear it. */
  label: string;
  filterGroups: readonly IdentifiedFilterGroup[];
  /** In the order in which they were checked. */
  activeFilters: readonly IdentifiedFilter[];
  /** How many products still fit. */
  resultsLeft: number;
  applyFilters: (filters: readonly IdentifiedFilter[]) => void;
  onDismiss: () => void;
}

/** Each choice counts at once; whoever leaves without applying gets back the earlier ones. */
export function NutritionFilterModal({
  label,
  filterGroups,
  activeFilters,
  resultsLeft,
  applyFilters,
  onDismiss,
}: Props) {
  const formatMessage = useFormatMessage();
  const [earlierFilters] = useState(activeFilters);

  const toggle = (filter: IdentifiedFilter, isChecked: boolean) => {
    const others = activeFilters.filter(({ _id }) => _id !== filter._id);
    applyFilters(isChecked ? [...others, filter] : others);
  };
  return (
    <Modal
      aria-label={label}
      amplitudeEventData={{ modalAppearanceEventMessage: 'Nutrition Filter' }}
      onDismiss={() => {
        applyFilters(earlierFilters);
        onDismiss();
      }}
      header={
        <UnstyledButton
          alignSelf="flex-end"
          minHeight="48px"
          justifyContent="center"
          px="$4"
          _text={{ color: 'token.text-active' }}
          onPress={() => applyFilters([])}
        >
          {formatMessage({ id: 'reset' })}
        </UnstyledButton>
      }
      footer={
        <VStack width="full" p="$4" gap="$2">
          <Text textAlign="center" aria-live="polite">
            {formatMessage({ id: 'resultsLeft' }, { count: resultsLeft })}
          </Text>
          <ActionButton fullWidth onPress={onDismiss}>
            {formatMessage({ id: 'apply' })}
          </ActionButton>
        </VStack>
      }
    >
      <ModalContent width="full" maxWidth="710px" alignSelf="center" gap="$6">
        {filterGroups.map(({ _id, description, filters }) => (
          <VStack key={_id} gap="$4">
            <Header
              variant="headerTwo"
              accessibilityLevel={2}
              testID={`section-header-fg-${_id}`}
              mb="$0"
            >
              {description?.locale}
            </Header>
            {filters.map((filter) => (
              <Checkbox
                key={filter._id}
                testID={`filter-checkbox-${filter._id}`}
                isChecked={activeFilters.some((active) => active._id === filter._id)}
                onChange={(isChecked) => toggle(filter, isChecked)}
              >
                {filter.description?.locale}
              </Checkbox>
            ))}
          </VStack>
        ))}
      </ModalContent>
    </Modal>
  );
}
