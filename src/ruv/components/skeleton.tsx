import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import { resolveValue } from '../kit/resolve-value';
import type { KitProps } from '../kit/types';

import { Pulse } from './pulse';

export type SkeletonProps = KitProps<ViewProps, 'Skeleton'> & {
  /** Once loaded, the children take the place of the grey block. */
  isLoaded?: boolean;
  startColor?: string;
  endColor?: string;
};

const Block = createKitComponent<SkeletonProps>(
  'Skeleton',
  (look, { isLoaded, children, startColor, endColor: _end, ...ordinary }) => {
    if (isLoaded) return children as ReactNode;
    return (
      <Pulse
        {...ordinary}
        style={
          [
            { backgroundColor: resolveValue('color', startColor) },
            styleOf(look, ordinary),
          ] as ViewProps['style']
        }
      />
    );
  },
  { themeName: 'Skeleton' },
);

export type SkeletonTextProps = KitProps<ViewProps, 'SkeletonText'> & {
  lines?: number;
  isLoaded?: boolean;
};

const Lines = createKitComponent<SkeletonTextProps>(
  'SkeletonText',
  (look, { isLoaded, children, lines = 3, startColor, endColor: _end, ...ordinary }) => {
    if (isLoaded) return children as ReactNode;
    const line = look.parts._line as KitProps<ViewProps> | undefined;
    return (
      <Pulse {...ordinary} style={[{ gap: 12 }, styleOf(look, ordinary) as ViewProps['style']]}>
        {Array.from({ length: Number(lines) }, (_, at) => (
          <Line
            key={at}
            {...line}
            bg={startColor as SkeletonTextProps['bg']}
            width={at === Number(lines) - 1 && at > 0 ? '75%' : 'full'}
          />
        ))}
      </Pulse>
    );
  },
  { themeName: 'SkeletonText' },
);
const Line = createKitComponent<KitProps<ViewProps>>('SkeletonLine', (look, ordinary) => (
  <View {...ordinary} style={styleOf(look, ordinary) as ViewProps['style']} />
));

/** Grey blocks where content will be. */
export const Skeleton = Object.assign(Block, { Text: Lines });
