import { useState } from 'react';

/** What is asked of a map before it is ready waits for it, in the order it was asked. */
export function useMapReadySignal() {
  const [signal] = useState(() => {
    let onReady = () => {};
    const whenReady = new Promise<void>((resolve) => (onReady = resolve));
    return { whenReady, onReady: () => onReady() };
  });
  return signal;
}
