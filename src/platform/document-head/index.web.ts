import { useEffect } from 'react';

import type { HelmetProps } from './index';

export function Helmet({ title }: HelmetProps) {
  useEffect(() => {
    if (title) document.title = title;
  }, [title]);
  return null;
}
