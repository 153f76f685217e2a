import { useEffect, useEffectEvent } from 'react';

import type { HelmetProps } from './index';

/** Stands in the document's head while its value is given. */
function useHeadElement(value: string | undefined, create: (value: string) => HTMLElement) {
  const createElement = useEffectEvent(create);
  useEffect(() => {
    if (!value) return undefined;
    const element = createElement(value);
    document.head.append(element);
    return () => element.remove();
  }, [value]);
}

export function Helmet({ title, canonical, description, noScript }: HelmetProps) {
  useEffect(() => {
    if (title) document.title = title;
  }, [title]);
  useHeadElement(canonical, (href) =>
    Object.assign(document.createElement('link'), { rel: 'canonical', href }),
  );
  useHeadElement(description, (content) =>
    Object.assign(document.createElement('meta'), { name: 'description', content }),
  );
  useHeadElement(noScript, (textContent) =>
    Object.assign(document.createElement('noscript'), { textContent }),
  );
  return null;
}
