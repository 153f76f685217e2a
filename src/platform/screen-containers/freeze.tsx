import { Suspense, use, type ReactNode } from 'react';

/** What a screen out of sight waits for. It never comes: the parent lets the screen go on. */
const never: PromiseLike<never> = { then: () => never };

function Content({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}

interface Props {
  freeze: boolean;
  children: ReactNode;
  placeholder?: ReactNode;
}

/**
 * Stands in for the package of this name, which throws the promise. From three such screens on, React
 * may then try them in turn without end, and the phone grows hot.
 */
export const Freeze = ({ freeze, children, placeholder = null }: Props) => (
  <Suspense fallback={placeholder}>
    <Content isFrozen={freeze}>{children}</Content>
  </Suspense>
);
