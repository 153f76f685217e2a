import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/state/global-state';

export function GlobalStateProvider({ children }: { children: ReactNode }) {
  return <Provider store={store}>{children}</Provider>;
}
