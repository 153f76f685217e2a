import type { ReactNode } from 'react';

import { Text, type TextProps } from '@/ruv/components/text';
import type { RichTextBlock } from '@/utils/intl/content-locale';

import type { BlockStyles } from '.';

type FixedTypography = Pick<TextProps, 'fontFamily' | 'fontWeight' | 'fontSize' | 'lineHeight'>;

const STYLES = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'p', 'quote', 'blockquote', 'normal'];

const dropUnset = ({
  fontFamily,
  fontWeight,
  fontSize,
  lineHeight,
}: FixedTypography): TextProps => ({
  ...(fontFamily ? { fontFamily } : undefined),
  ...(fontWeight ? { fontWeight } : undefined),
  ...(fontSize === undefined ? undefined : { fontSize }),
  ...(lineHeight === undefined ? undefined : { lineHeight }),
});

/** Draws every block in one typography, whatever style the editors gave it. Make it once. */
export function createFixedTextOverrides(typography: FixedTypography): BlockStyles {
  const fixed = dropUnset(typography);
  const FixedText = ({ textProps, children }: { textProps?: TextProps; children: ReactNode }) => (
    <Text {...textProps} {...fixed}>
      {children}
    </Text>
  );
  return Object.fromEntries(STYLES.map((style) => [style, FixedText]));
}

/** The same for links and bold words too, as props of the renderer. */
export function createFixedTypographyConfig({
  linkUnderline = true,
  ...typography
}: FixedTypography & { linkUnderline?: boolean }) {
  const fixed = dropUnset(typography);
  return {
    blockContentOverrides: createFixedTextOverrides(typography),
    textProps: fixed,
    linkProps: { ...fixed, underline: linkUnderline },
    strongProps: fixed,
  };
}

/** Leaves out the blocks that begin with nothing to read: editors space their texts with them. */
export const sanitizeSanityBlockContent = (
  content: RichTextBlock[] | null | undefined,
): RichTextBlock[] | undefined =>
  content?.filter(({ children }) => Boolean(children?.[0]?.text?.trim()));
