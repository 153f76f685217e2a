import { createContext, use, type ReactNode } from 'react';

import { useOwnOrGivenValue } from '../hooks/use-own-or-given-value';
import { addWithConfig, createKitComponent } from '../kit/component';
import type { Look } from '../kit/look';

import { Box, type BoxProps } from './box';
import { Choice, type ChoiceProps } from './choice';
import { useFieldName } from './form-control';
import { Icon, type IconProps } from './icon';

export type CheckboxProps = ChoiceProps & {
  /** Names the box within its group. */
  value?: string | boolean;
  isChecked?: boolean;
  defaultIsChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
  /** A minus in place of the tick: the box can't be unticked. */
  isNullVariation?: boolean;
};

interface CheckboxGroupValue {
  values: readonly string[];
  toggle: (value: string) => void;
}
const GroupContext = createContext<CheckboxGroupValue | undefined>(undefined);

function Control({ look, ordinary }: { look: Look; ordinary: Record<string, unknown> }) {
  const group = use(GroupContext);
  const {
    value,
    isChecked,
    defaultIsChecked = false,
    onChange,
    isNullVariation,
    ...rest
  } = ordinary as CheckboxProps;
  const [own, setOwn] = useOwnOrGivenValue({
    defaultValue: defaultIsChecked,
    value: isChecked,
    onChange,
  });
  const name = String(value);
  const shown = group ? group.values.includes(name) : own;
  return (
    <Choice
      role="checkbox"
      isChecked={shown}
      onPress={() => (group ? group.toggle(name) : setOwn(!shown))}
      mark={({ parts }) => (
        <Icon
          variant={isNullVariation ? 'remove' : 'check'}
          size="4"
          {...(parts._icon as IconProps)}
          aria-hidden
        />
      )}
      look={look}
      ordinary={rest}
    />
  );
}

const KitCheckbox = createKitComponent<CheckboxProps>(
  'Checkbox',
  (look, ordinary) => <Control look={look} ordinary={ordinary} />,
  { themeName: 'Checkbox' },
);

function FadedCheckbox({ size: _size, ...props }: CheckboxProps) {
  return (
    <Box opacity={props.isDisabled ? 0.4 : 1}>
      <KitCheckbox {...props} />
    </Box>
  );
}

export type CheckboxGroupProps = Omit<BoxProps, 'children'> & {
  value?: readonly string[];
  defaultValue?: readonly string[];
  onChange?: (values: string[]) => void;
  children?: ReactNode;
};

function Group({ value, defaultValue = [], onChange, children, ...box }: CheckboxGroupProps) {
  const [values, setValues] = useOwnOrGivenValue<readonly string[]>({
    defaultValue,
    value,
    onChange: onChange && ((next) => onChange([...next])),
  });
  const toggle = (name: string) =>
    setValues(values.includes(name) ? values.filter((one) => one !== name) : [...values, name]);
  return (
    <GroupContext.Provider value={{ values, toggle }}>
      <Box role="group" {...box} aria-label={useFieldName(box)}>
        {children}
      </Box>
    </GroupContext.Provider>
  );
}

export const Checkbox = addWithConfig(
  Object.assign(FadedCheckbox, { Group: addWithConfig(Group) }),
);
