import { useDeferredValue, useLayoutEffect, useState, type Context, type ReactNode } from 'react';

/**
 * A provider whose work begins once the first screen stands, so that no start of the app waits for
 * it. The work is a hook in a file of its own, whose result is the context's value; until it runs,
 * readers get the value `before`, in which a list is loading rather than empty.
 *
 * Hand over `() => useWork()`, not `useWork`: naming the hook would read its module at once.
 */
export function createLateProvider<Value extends object>(
  LateContext: Context<Value>,
  before: Value,
  useWork: () => Value,
) {
  function Work({ onChange }: { onChange: (value: Value) => void }) {
    const value = useWork();
    useLayoutEffect(() => onChange(value), [onChange, value]);
    return null;
  }

  return function LateProvider({ children }: { children: ReactNode }) {
    const [value, setValue] = useState(before);
    const isScreenShown = useDeferredValue(true, false);
    return (
      <LateContext.Provider value={value}>
        {children}
        {isScreenShown ? <Work onChange={setValue} /> : null}
      </LateContext.Provider>
    );
  };
}
