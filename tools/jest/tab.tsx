import { Suspense, use, type ReactNode } from 'react';

const never = new Promise<null>(() => undefined);
const Away = () => use(never);

interface Props {
  /** The guest looks at another tab. */
  isAway: boolean;
  children: ReactNode;
}

/** A phone takes down the pages of tabs that are out of sight, but keeps their state. */
export const Tab = ({ isAway, children }: Props) => (
  <Suspense fallback={null}>
    {children}
    {isAway ? <Away /> : null}
  </Suspense>
);
