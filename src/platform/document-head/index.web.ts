import { useEffect } from 'react';

import type { HelmetProps } from './index';

export function Helmet({ title, canonical }: HelmetProps) {
  useEffect(() => {
    if (title) document.title = title;
  }, [title]);
  useEffect(() => {
    if (!canonical) return undefined;
    const link = document.createElement('link');
    link.rel = 'canonical';
    link.href = canonical;
    document.head.append(link);
    return () => link.remove();
  }, [canonical]);
  return null;
}
