import type { ReactNode } from 'react';

import { LinkBase } from '@/ruv/components/link-base';
import { Text, type TextProps } from '@/ruv/components/text';

import { useAnchorContext } from './anchors';
import type { Mark } from './blocks';

/** A link within a text: to a place of its page, to a screen, or out of the app. */
export function FormatSanityLink({
  children,
  mark,
  linkProps,
}: {
  children: ReactNode;
  mark: Mark;
  linkProps?: TextProps;
}) {
  const anchors = useAnchorContext();
  const href = mark.href ?? '';
  const isAnchor = href.startsWith('#');
  return (
    <LinkBase
      isInline
      testID="sanity-link"
      to={isAnchor ? undefined : href}
      onPress={isAnchor ? () => anchors?.scrollToTarget(href.replaceAll('#', ''), true) : undefined}
    >
      <Text numberOfLines={1} textDecorationLine="none" {...linkProps}>
        {children}
      </Text>
    </LinkBase>
  );
}
