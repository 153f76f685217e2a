import {
  Switch as NativeSwitch,
  type SwitchProps as NativeSwitchProps,
  type ViewProps,
} from 'react-native';

import { useOwnOrGivenValue } from '../hooks/use-own-or-given-value';
import { addWithConfig, createKitComponent, styleOf } from '../kit/component';
import type { Look } from '../kit/look';
import { resolveValue } from '../kit/resolve-value';
import type { KitProps } from '../kit/types';

export type SwitchProps = Omit<KitProps<NativeSwitchProps>, 'size' | 'value' | 'onValueChange'> & {
  size?: 'sm' | 'md' | 'lg';
  isChecked?: boolean;
  defaultIsChecked?: boolean;
  onToggle?: (isOn: boolean) => void;
  isDisabled?: boolean;
};

const color = (value: unknown) => String(resolveValue('color', value));

function Control({ look, ordinary }: { look: Look; ordinary: Record<string, unknown> }) {
  const {
    isChecked,
    defaultIsChecked = false,
    onToggle,
    isDisabled,
    ...rest
  } = ordinary as SwitchProps;
  const [isOn, setIsOn] = useOwnOrGivenValue({
    defaultValue: defaultIsChecked,
    value: isChecked,
    onChange: onToggle,
  });
  const current = look.withStates({ disabled: isDisabled, checked: isOn });
  const { offThumbColor, onThumbColor, offTrackColor, onTrackColor } = current.ordinary;
  const thumb = color(isOn ? onThumbColor : offThumbColor);
  return (
    <NativeSwitch
      {...(rest as NativeSwitchProps)}
      value={isOn}
      onValueChange={setIsOn}
      disabled={isDisabled}
      thumbColor={thumb}
      trackColor={{ false: color(offTrackColor), true: color(onTrackColor) }}
      {...({ activeThumbColor: thumb } as object)}
      style={styleOf(current, rest as Record<string, unknown>) as ViewProps['style']}
    />
  );
}

const KitSwitch = createKitComponent<Omit<SwitchProps, 'size'>>(
  'Switch',
  (look, ordinary) => <Control look={look} ordinary={ordinary} />,
  { themeName: 'Switch' },
);

const SCALES = { sm: 1, lg: 1.6 } as const;

/** On or off, at once. */
function SizedSwitch({ size = 'md', ...props }: SwitchProps) {
  // The theme's own scale is that of the middle size.
  const transform = size === 'md' ? undefined : [{ scale: SCALES[size] }];
  return <KitSwitch {...props} {...(transform && { transform })} />;
}
export const Switch = addWithConfig(SizedSwitch);
