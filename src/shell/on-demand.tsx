import { useLayoutEffect, useState, type ComponentType } from 'react';

interface Arrival<Props> {
  Loaded?: ComponentType<Props>;
  error?: unknown;
}

/**
 * A screen or an overlay that loads when it is first shown, so that no start of the app waits for
 * it: `onDemand(async () => (await import('@/pages/cart')).CartPage)`.
 *
 * It doesn't suspend: React shows what has suspended 300 ms later at the earliest, and most screens
 * are there sooner.
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const held: Arrival<Props> = {};
  const start = async (): Promise<Arrival<Props>> => {
    try {
      held.Loaded ??= await load();
      return { ...held };
    } catch (error) {
      return { error };
    }
  };

  return function OnDemand(props: Props) {
    const [{ Loaded, error }, setArrival] = useState(() => ({ ...held }));
    const [arriving] = useState(() => (Loaded ? undefined : start()));
    useLayoutEffect(() => void arriving?.then(setArrival), [arriving]);
    if (error) throw error;
    return Loaded ? <Loaded {...props} /> : null;
  };
}
