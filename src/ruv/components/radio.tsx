import { createContext, use, type ReactNode } from 'react';
import { View } from 'react-native';

import { noop } from '@/utils/noop';

import { useOwnOrGivenValue } from '../hooks/use-own-or-given-value';
import { addWithConfig, createKitComponent } from '../kit/component';
import type { Look } from '../kit/look';
import { resolveValue } from '../kit/resolve-value';

import { Box, type BoxProps } from './box';
import { Choice, type ChoiceProps } from './choice';
import { useFieldName } from './form-control';
import type { IconProps } from './icon';

const BOX_SIZES = { sm: 16, md: 20, lg: 24 } as const;

export type RadioProps = Omit<ChoiceProps, 'size'> & {
  value: string;
  size?: keyof typeof BOX_SIZES;
};

interface RadioGroupValue {
  value: string | null | undefined;
  choose: (value: string) => void;
}
const GroupContext = createContext<RadioGroupValue>({ value: undefined, choose: noop });

function Dot({ color }: { color: unknown }) {
  const backgroundColor = String(resolveValue('color', color ?? 'white'));
  return <View style={{ width: 10, height: 10, borderRadius: 5, backgroundColor }} />;
}

function Control({ look, ordinary }: { look: Look; ordinary: Record<string, unknown> }) {
  const group = use(GroupContext);
  const { value, boxSize, ...rest } = ordinary as RadioProps & { boxSize: number };
  return (
    <Choice
      role="radio"
      isChecked={group.value === value}
      onPress={() => group.choose(value)}
      mark={({ parts }) => <Dot color={(parts._icon as IconProps | undefined)?.color} />}
      look={look}
      ordinary={rest}
      boxSize={boxSize}
    />
  );
}

const KitRadio = createKitComponent<Omit<RadioProps, 'size'> & { boxSize: number }>(
  'Radio',
  (look, ordinary) => <Control look={look} ordinary={ordinary} />,
  { themeName: 'Radio' },
);

function FadedRadio({ size = 'lg', ...props }: RadioProps) {
  return (
    <Box opacity={props.isDisabled ? 0.4 : 1}>
      <KitRadio {...props} boxSize={BOX_SIZES[size]} />
    </Box>
  );
}

export type RadioGroupProps = Omit<BoxProps, 'children'> & {
  name?: string;
  value?: string | null;
  defaultValue?: string;
  onChange?: (value: string) => void;
  children?: ReactNode;
};

function Group({ name: _name, value, defaultValue, onChange, children, ...box }: RadioGroupProps) {
  const [chosen, choose] = useOwnOrGivenValue<string | null | undefined>({
    defaultValue,
    value,
    onChange: onChange as ((value: string | null | undefined) => void) | undefined,
  });
  return (
    <GroupContext.Provider value={{ value: chosen, choose }}>
      <Box role="radiogroup" {...box} aria-label={useFieldName(box)}>
        {children}
      </Box>
    </GroupContext.Provider>
  );
}

export const Radio = addWithConfig(Object.assign(FadedRadio, { Group: addWithConfig(Group) }));
