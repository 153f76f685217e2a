import { useState } from 'react';

let nextNumber = 0;

/** An id of its own for each component that asks, for as long as it lives. */
export function useIdCounter(prefix = ''): string {
  const [number] = useState(() => {
    const taken = nextNumber;
    nextNumber += 1;
    return taken;
  });
  return prefix ? `${prefix}-${number}` : String(number);
}
