import { cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';

import {
  parseSanityBlockMultipleValues,
  replaceKeyRegex,
  type RichTextBlock,
} from './content-locale';

export { replaceKeyRegex };

function readPath(source: unknown, path: string): unknown {
  const names = path
    .replace(/\[(\w+)\]/g, '.$1')
    .split('.')
    .filter(Boolean);
  return names.reduce<unknown>(
    (value, name) => (value as Record<string, unknown> | null | undefined)?.[name],
    source,
  );
}

/** Puts a value, which may be a component, in place of its key wherever the children hold it. */
function insert(children: ReactNode, key: string, value: ReactNode): ReactNode[] {
  return [children].flat().map((child, at) => {
    if (child === null || child === undefined || child === false || child === '') return '';
    if (typeof child === 'string') {
      const pieces = child.split(replaceKeyRegex(key));
      if (pieces.length === 1) return child;
      return (
        <Fragment key={at}>
          {pieces.map((piece, position) => (
            <Fragment key={position}>
              {position > 0 ? value : null}
              {piece}
            </Fragment>
          ))}
        </Fragment>
      );
    }
    if (isValidElement(child)) {
      const element = child as ReactElement<{ children?: ReactNode }>;
      return cloneElement(
        element,
        { key: element.key ?? at },
        ...insert(element.props.children, key, value),
      );
    }
    return child;
  });
}

/** The value at a path of a content document with its placeholders filled. */
export function getLocalizedValue(
  source: unknown,
  path: string,
  values: Record<string, ReactNode> = {},
): ReactNode | RichTextBlock[] {
  if (source === null || source === undefined) return '';
  const value = readPath(source, path) ?? '';
  if (Array.isArray(value)) return parseSanityBlockMultipleValues(value as RichTextBlock[], values);
  return Object.entries(values).reduce<ReactNode>(
    (children, [key, filling]) => insert(children, key, filling),
    value as ReactNode,
  );
}
