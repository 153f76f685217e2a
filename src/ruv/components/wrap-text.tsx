import { Children, type ReactNode } from 'react';

import { Text } from './text';

const isText = (child: unknown): child is string | number =>
  typeof child === 'string' || typeof child === 'number';

/**
 * Boxes and buttons take bare text as children, which the platform doesn't: it is wrapped, and
 * styled by the box's `_text`.
 */
export function wrapText(children: ReactNode, textProps: unknown): ReactNode {
  if (isText(children))
    return children === '' ? null : <Text {...(textProps as object)}>{children}</Text>;
  if (!Array.isArray(children) || !children.some(isText)) return children;
  return Children.map(children, (child: ReactNode) =>
    isText(child) && child !== '' ? <Text {...(textProps as object)}>{child}</Text> : child,
  );
}
