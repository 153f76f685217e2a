import { useControllableState } from '../hooks/use-controllable-state';
import { addWithConfig } from '../kit/component';

import { HStack } from './box';
import { Checkbox } from './checkbox';
import { Pressable, type PressableProps } from './pressable';
import { Text } from './text';

export interface ListItemCheckboxProps extends Omit<
  PressableProps,
  'children' | 'onPress' | 'disabled'
> {
  value: string;
  label: string;
  isChecked: boolean;
  onChange: (value: string) => void;
  disabled?: boolean;
  isLastItem?: boolean;
}

/** A row to tick. One that can't be changed shows a minus. */
function Row({
  value,
  label,
  isChecked,
  onChange,
  disabled = false,
  isLastItem = false,
  ...row
}: ListItemCheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      width="full"
      bg="token.background-pattern"
      _pressed={HIGHLIGHT}
      _hover={HIGHLIGHT}
      {...row}
      isDisabled={disabled}
      onPress={() => onChange(value)}
    >
      <HStack
        mx="$4"
        py="$2"
        alignItems="center"
        justifyContent="space-between"
        borderBottomWidth={isLastItem ? 0 : 1}
        borderColor="token.border-color-options"
        pointerEvents="none"
      >
        <Text color={disabled ? 'token.text-disabled' : 'token.text-default'} flexShrink={1}>
          {label}
        </Text>
        <Checkbox
          value={value}
          isChecked={isChecked || disabled}
          isDisabled={disabled}
          isNullVariation={disabled}
          mt="$2.5"
          isMark
        />
      </HStack>
    </Pressable>
  );
}
const HIGHLIGHT = { bg: 'token.background-hover' } as const;

export const ListItemCheckbox = addWithConfig(Row);

export interface ListItem {
  value: string;
  label: string;
  disabled?: boolean;
  accessibilityLabel?: string;
}

export interface ListItemCheckboxGroupProps {
  value?: readonly string[];
  onChange?: (values: string[]) => void;
  listItems: readonly ListItem[];
}

function Group({ value, onChange, listItems }: ListItemCheckboxGroupProps) {
  const [checked, setChecked] = useControllableState<readonly string[]>({
    defaultValue: [],
    value,
    handleValueChange: onChange && ((values) => onChange([...values])),
  });
  const toggle = (changed: string) =>
    setChecked(
      checked.includes(changed) ? checked.filter((one) => one !== changed) : [...checked, changed],
    );
  return listItems.map(({ accessibilityLabel, ...item }, at) => (
    <ListItemCheckbox
      key={item.value}
      {...item}
      {...(accessibilityLabel ? { 'aria-label': accessibilityLabel } : undefined)}
      isChecked={checked.includes(item.value)}
      isLastItem={at === listItems.length - 1}
      onChange={toggle}
    />
  ));
}

export const ListItemCheckboxGroup = addWithConfig(Group);
