import { Box, HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Select } from '@/ruv/components/select';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import type { IdentifiedFilter } from './filters';

interface Props {
  /** How the sentence begins. */
  prompt: string | null | undefined;
  /** How it may end. */
  filters: readonly IdentifiedFilter[];
  selectedFilter: IdentifiedFilter | undefined;
  onFilterChange: (filter: IdentifiedFilter | undefined) => void;
}

/** A sentence that the guest completes. */
export function MadLibSelect({ prompt, filters, selectedFilter, onFilterChange }: Props) {
  const formatMessage = useFormatMessage();
  const label = prompt || formatMessage({ id: 'imCraving' });
  return (
    <Box>
      <Header variant="headerTwo" accessibilityLevel={2}>
        {label}
      </Header>
      <HStack alignItems="center" gap="$2">
        <Box flex={1}>
          <Select
            aria-label={label}
            placeholder={formatMessage({ id: 'selectAFilter' })}
            selectedValue={selectedFilter?._id ?? ''}
            onValueChange={(id) => onFilterChange(filters.find(({ _id }) => _id === id))}
          >
            {filters.map(({ _id, description }) => (
              <Select.Item key={_id} value={_id} label={description?.locale ?? ''} />
            ))}
          </Select>
        </Box>
        {selectedFilter ? (
          <IconButton
            iconName="cancel"
            aria-label={formatMessage({ id: 'clearFilter' })}
            onPress={() => onFilterChange(undefined)}
          />
        ) : null}
      </HStack>
    </Box>
  );
}
