import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import { resolveValue } from '../kit/resolve-value';
import type { ColorValue, KitProps } from '../kit/types';

export type SpinnerProps = Omit<KitProps<ActivityIndicatorProps>, 'size'> & {
  size?: 'sm' | 'lg';
  /** For dark backgrounds. */
  reversed?: boolean;
};

export const Spinner = createKitComponent<SpinnerProps>(
  'Spinner',
  (look, { spinnerSize, spinnerColor, ...ordinary }) => (
    <ActivityIndicator
      {...ordinary}
      size={spinnerSize === 'sm' ? 'small' : 'large'}
      color={resolveValue('color', spinnerColor) as string}
      style={styleOf(look, ordinary) as ActivityIndicatorProps['style']}
    />
  ),
  { themeName: 'Spinner' },
).withConfig<SpinnerProps>(({ reversed, size = 'lg', color }) => {
  const usual: ColorValue = reversed
    ? 'token.background-loader-indicator-reversed'
    : 'token.icon-active';
  return { spinnerSize: size, spinnerColor: color ?? usual, reversed: undefined } as object;
});
