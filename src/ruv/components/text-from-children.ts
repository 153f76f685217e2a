import { isValidElement, type ReactNode } from 'react';

/** The first text inside a label, however deep it stands; it names a button to those who measure. */
export function getTextFromChildren(children: ReactNode): string {
  try {
    for (const child of [children].flat(Infinity as 1) as ReactNode[]) {
      if (typeof child === 'string' && child) return child;
      if (isValidElement<{ children?: ReactNode }>(child)) {
        const text = getTextFromChildren(child.props.children);
        if (text) return text;
      }
    }
  } catch {
    // A label that can't be read names nothing.
  }
  return '';
}
