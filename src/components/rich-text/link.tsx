import { createContext, use, type ReactNode } from 'react';

import { LinkBase } from '@/ruv/components/link-base';
import { Text, type TextProps } from '@/ruv/components/text';
import { toContentLink } from '@/utils/routing/content-link';

import { useAnchorContext } from './anchors';
import type { Mark } from './blocks';

/** Follows links into the app where going there would take the guest from what they were doing. */
export const InAppLinkContext = createContext<((path: string) => void) | undefined>(undefined);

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
  const openInPlace = use(InAppLinkContext);
  const href = mark.href ?? '';
  const target = toContentLink(href);

  const getHandler = () => {
    if (href.startsWith('#')) return () => anchors?.scrollToTarget(href.replaceAll('#', ''), true);
    if (openInPlace && target?.startsWith('/')) return () => openInPlace(target);
    return undefined;
  };
  const onPress = getHandler();
  return (
    <LinkBase isInline testID="sanity-link" to={onPress ? undefined : target} onPress={onPress}>
      <Text numberOfLines={1} textDecorationLine="none" {...linkProps}>
        {children}
      </Text>
    </LinkBase>
  );
}
