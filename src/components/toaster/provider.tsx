import type { ReactNode } from 'react';

import { ToastContainer } from './host';
import { rootToaster } from './hosts';

export function ToasterProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <ToastContainer ref={rootToaster} />
    </>
  );
}
