import { createContext, useContext, type Context } from 'react';

/**
 * A context for what the whole app shares, and the hook that reads it. Without its provider the
 * hook says so at once; an empty default would fail somewhere else, later.
 */
export function createStrictContext<Value>(
  name: string,
): [context: Context<Value>, useValue: () => Value] {
  const StrictContext = createContext<Value | undefined>(undefined);
  StrictContext.displayName = name;
  const useValue = () => {
    const value = useContext(StrictContext);
    if (value === undefined) throw new Error(`Nothing above this component provides ${name}`);
    return value;
  };
  return [StrictContext as Context<Value>, useValue];
}
