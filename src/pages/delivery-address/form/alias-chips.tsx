import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import {
  aliasIcons,
  aliasIconsSize,
  aliasOptions,
  getAliasLabel,
  type AliasLabel,
} from '../aliases';

const Chip = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$2',
  minHeight: '$12',
  px: '$3',
  borderRadius: 'full',
  borderWidth: 1,
});

interface Props {
  /** One that was generated counts as "Other". */
  alias: string;
  isInvalid: boolean;
  onSelect: (alias: AliasLabel) => void;
}

/** What the guest calls the address. */
export function AliasChips({ alias, isInvalid, onSelect }: Props) {
  const formatMessage = useFormatMessage();
  const labels = getAliasLabel(formatMessage);
  return (
    <HStack
      role="radiogroup"
      aria-label={formatMessage({ id: 'pickALabel' })}
      flexWrap="wrap"
      gap="$2"
    >
      {aliasOptions.map((option) => {
        const isSelected = alias.startsWith(option);
        const color = isSelected ? 'white' : 'token.text-default';
        const outline = isSelected ? 'token.text-default' : 'token.border-color-input';
        return (
          <Chip
            key={option}
            testID={`alias-${option}`}
            role="radio"
            aria-label={labels[option]}
            aria-checked={isSelected}
            bg={isSelected ? 'token.text-default' : 'token.background-input'}
            borderColor={isInvalid ? 'token.border-color-error' : outline}
            onPress={() => onSelect(option)}
          >
            <Icon
              variant={aliasIcons[option]}
              size={aliasIconsSize[option]}
              color={color}
              aria-hidden
            />
            <Text bold color={color}>
              {labels[option]}
            </Text>
          </Chip>
        );
      })}
    </HStack>
  );
}
