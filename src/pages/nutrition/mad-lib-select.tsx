import { useId, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { RotateAnimatedView } from '@/components/common/rotate-animated-view';
import { Box, HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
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

const Toggle = Pressable.withConfig({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '48px',
  px: '$3',
  gap: '$2',
});
const Entry = Pressable.withConfig({
  minHeight: '48px',
  justifyContent: 'center',
  px: '$3',
  py: '$2',
});

/** A sentence that the guest completes from a list, which drops over what stands below. */
export function MadLibSelect({ prompt, filters, selectedFilter, onFilterChange }: Props) {
  const formatMessage = useFormatMessage();
  const listId = useId();
  const [isOpen, setIsOpen] = useState(false);
  const label = prompt || formatMessage({ id: 'imCraving' });
  const chosen = selectedFilter?.description?.locale ?? formatMessage({ id: 'selectAFilter' });
  const choose = (filter: IdentifiedFilter) => {
    setIsOpen(false);
    onFilterChange(filter);
  };
  return (
    <Box zIndex={1}>
      <Header variant="headerTwo" accessibilityLevel={2}>
        {label}
      </Header>
      <HStack
        alignItems="center"
        borderWidth={1}
        borderColor={isOpen ? 'token.border-color-default' : 'transparent'}
        borderBottomColor={isOpen ? 'token.border-color-default' : 'token.text-default'}
      >
        <Toggle
          role="combobox"
          aria-label={`${label}, ${chosen}`}
          aria-expanded={isOpen}
          {...{ 'aria-controls': isOpen ? listId : undefined }}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Text flex={1} numberOfLines={1}>
            {chosen}
          </Text>
          <RotateAnimatedView isRotated={isOpen} fromDeg={90} toDeg={-90}>
            <Icon variant="next" size="4" aria-hidden />
          </RotateAnimatedView>
        </Toggle>
        {selectedFilter ? (
          <IconButton
            iconName="cancel"
            aria-label={formatMessage({ id: 'clearFilter' })}
            onPress={() => onFilterChange(undefined)}
          />
        ) : null}
      </HStack>
      {isOpen ? (
        // The panel makes room, so that a short list hardly covers its buttons.
        <Box minHeight="$24">
          <Box style={styles.list} bg="white" shadow={4}>
            <ScrollView
              nestedScrollEnabled
              {...({ id: listId, role: 'listbox', 'aria-label': label } as object)}
            >
              {filters.map((filter) => {
                const isChosen = filter._id === selectedFilter?._id;
                return (
                  <Entry
                    key={filter._id}
                    role="option"
                    aria-selected={isChosen}
                    bg={isChosen ? 'token.background-active' : undefined}
                    _hover={isChosen ? undefined : { bg: 'token.background-focus' }}
                    onPress={() => choose(filter)}
                  >
                    <Text color={isChosen ? 'token.text-reversed' : undefined}>
                      {filter.description?.locale}
                    </Text>
                  </Entry>
                );
              })}
            </ScrollView>
          </Box>
        </Box>
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({
  list: { position: 'absolute', top: 0, left: 0, right: 0, maxHeight: 200 },
});
