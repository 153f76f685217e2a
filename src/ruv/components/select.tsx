import {
  Children,
  isValidElement,
  useId,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import { Pressable, ScrollView, StyleSheet, type ViewProps } from 'react-native';

import { useOwnOrGivenValue } from '../hooks/use-own-or-given-value';
import { addWithConfig, createKitComponent, styleOf } from '../kit/component';
import type { Look } from '../kit/look';
import type { Equipped, KitProps } from '../kit/types';

import { Actionsheet, type ActionsheetItemProps } from './actionsheet';
import { useFieldName, useFieldState } from './form-control';
import { Icon } from './icon';
import { Text } from './text';

export interface SelectItemProps extends Omit<ActionsheetItemProps, 'children'> {
  label: string;
  value: string;
}

export type SelectProps<Value extends string = string> = Omit<
  KitProps<ViewProps, 'Select'>,
  'children' | 'size'
> & {
  selectedValue?: Value | null;
  defaultValue?: NoInfer<Value>;
  onValueChange?: (value: Value) => void;
  placeholder?: string;
  isDisabled?: boolean;
  isInvalid?: boolean;
  dropdownIcon?: ReactElement;
  /** The icon before the chosen entry of the list. */
  _selectedItem?: { startIcon?: ReactElement };
  children?: ReactNode;
};

/** One entry; the select reads it and draws it itself. */
const Item = (_props: SelectItemProps): ReactNode => null;

const itemsOf = (children: ReactNode): SelectItemProps[] =>
  Children.toArray(children)
    .filter((child): child is ReactElement<SelectItemProps> => isValidElement(child))
    .map(({ props }) => props);

const selectIcon = <Icon variant="select" color="black" mr="4" aria-hidden />;
const chosenIcon = <Icon name="mi:check" size={5} color="token.text-default" aria-hidden />;

function Control({ look, ordinary }: { look: Look; ordinary: Record<string, unknown> }) {
  const field = useFieldState();
  const [isOpen, setIsOpen] = useState(false);
  const {
    selectedValue,
    defaultValue = '',
    onValueChange,
    placeholder = '',
    isDisabled = field.isDisabled,
    isInvalid = field.isInvalid,
    dropdownIcon = selectIcon,
    children,
    style,
    ...rest
  } = ordinary as SelectProps;
  const [value, setValue] = useOwnOrGivenValue<string | null>({
    defaultValue,
    value: selectedValue,
    onChange: onValueChange as ((value: string | null) => void) | undefined,
  });
  const items = itemsOf(children);
  const chosen = items.find((item) => item.value === value);
  const { _selectedItem, _item } = look.parts as {
    _selectedItem?: { startIcon?: ReactElement };
    _item?: object;
  };
  const current = look.withStates({ disabled: isDisabled, invalid: isInvalid });
  const label = useFieldName(rest);
  const list = { id: useId(), 'aria-label': label ?? placeholder };

  return (
    <>
      <Pressable
        role="combobox"
        {...(rest as object)}
        {...{ 'aria-controls': isOpen ? list.id : undefined }}
        aria-expanded={isOpen}
        aria-label={[label, chosen?.label ?? placeholder].filter(Boolean).join(', ')}
        aria-disabled={isDisabled || undefined}
        disabled={isDisabled}
        onPress={() => setIsOpen(true)}
        style={[styles.trigger, styleOf(current, { style }) as ViewProps['style']]}
      >
        <Text
          flex={1}
          numberOfLines={1}
          px="4"
          color={isDisabled ? 'token.text-disabled' : undefined}
        >
          {chosen?.label ?? placeholder}
        </Text>
        {dropdownIcon}
      </Pressable>
      <Actionsheet isOpen={isOpen} onClose={() => setIsOpen(false)} aria-label={list['aria-label']}>
        <Actionsheet.Content>
          <ScrollView style={styles.list} {...({ ...list, role: 'listbox' } as object)}>
            {items.map(({ label: itemLabel, ...item }) => {
              const isChosen = item.value === value;
              return (
                <Actionsheet.Item
                  key={item.value}
                  {..._item}
                  {...item}
                  role="option"
                  aria-selected={isChosen}
                  startIcon={isChosen ? (_selectedItem?.startIcon ?? chosenIcon) : undefined}
                  onPress={() => {
                    setIsOpen(false);
                    setValue(item.value);
                  }}
                >
                  {itemLabel}
                </Actionsheet.Item>
              );
            })}
          </ScrollView>
        </Actionsheet.Content>
      </Actionsheet>
    </>
  );
}

const KitSelect = createKitComponent<SelectProps>(
  'Select',
  (look, ordinary) => <Control look={look} ordinary={ordinary} />,
  { themeName: 'Select' },
);

/** The kind of the values comes from `selectedValue`, and `onValueChange` gets it back. */
type GenericSelect = Pick<Equipped<SelectProps>, 'withConfig'> &
  (<Value extends string>(props: SelectProps<Value>) => ReactNode);

/** One choice out of a list that opens from below. */
export const Select = Object.assign(KitSelect as GenericSelect, { Item: addWithConfig(Item) });

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  list: { width: '100%' },
});
