import { useMemo, type ReactNode } from 'react';

import { Header, Text, type TextProps } from '@/ruv/components/text';
import type { RichTextBlock } from '@/utils/intl/content-locale';

import { PassthroughComponent, SanityBlockRenderer, type BlockStyles } from '.';

export enum HorizontalPosition {
  LEFT = 'left',
  CENTER = 'center',
  RIGHT = 'right',
}

type Size = TextProps['size'];

/** The content service's own text styles: headings by their level, the others as text. */
const HEADINGS: Record<string, Size> = {
  headline1: '8xl',
  headline2: '6xl',
  headline3: '5xl',
  headline4: '4xl',
  headline5: '2xl',
  headline6: 'xl',
};
const TEXTS: Record<string, { size: Size; lineHeight: TextProps['lineHeight'] }> = {
  subtitle1: { size: 'lg', lineHeight: 'sm' },
  subtitle2: { size: 'sm', lineHeight: 'sm' },
  normal: { size: 'sm', lineHeight: 'lg' },
  body1: { size: 'sm', lineHeight: 'lg' },
  body2: { size: 'xs', lineHeight: 'md' },
  caption: { size: 'xs', lineHeight: 'md' },
};

interface Styled {
  children: ReactNode;
}

function createStyles(shared: TextProps): BlockStyles {
  const headings = Object.entries(HEADINGS).map(([name, size], at) => [
    name,
    ({ children }: Styled) => (
      <Header size={size} lineHeight="xs" accessibilityLevel={at + 1} {...shared}>
        {children}
      </Header>
    ),
  ]);
  const texts = Object.entries(TEXTS).map(([name, look]) => [
    name,
    ({ children }: Styled) => (
      <Text {...look} {...shared}>
        {children}
      </Text>
    ),
  ]);
  return Object.fromEntries([...headings, ...texts]) as BlockStyles;
}

const SERIALIZERS = { marks: {}, container: PassthroughComponent };

export interface TypographyBlockProps extends Omit<TextProps, 'children'> {
  content?: RichTextBlock[] | null;
  horizontalPosition?: HorizontalPosition;
}

/** Rich text in the content service's own text styles, all of it in one colour and alignment. */
export function TypographyBlock({
  content,
  color = Styles.color.black as TextProps['color'],
  horizontalPosition = HorizontalPosition.LEFT,
  ...text
}: TypographyBlockProps) {
  const look = JSON.stringify({ color, textAlign: horizontalPosition, ...text });
  // A new set of styles would mount the whole text again.
  const styles = useMemo(() => createStyles(JSON.parse(look) as TextProps), [look]);
  return (
    <SanityBlockRenderer
      content={content}
      blockContentOverrides={styles}
      serializers={SERIALIZERS}
    />
  );
}
