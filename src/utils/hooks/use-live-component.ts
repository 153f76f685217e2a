import {
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ComponentType,
  type ReactNode,
} from 'react';

type Draw<Props> = (props: Props) => ReactNode;

function createLiveComponent<Props>(first: Draw<Props>) {
  let latest = first;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return {
    Component: (props: Props) => useSyncExternalStore(subscribe, () => latest)(props),
    prepare(draw: Draw<Props>) {
      latest = draw;
    },
    show() {
      listeners.forEach((listener) => listener());
    },
  };
}

/**
 * A component that a hook gives its screen to place. It is the same one for the screen's life, so
 * nothing in it starts anew, and it draws what the hook's latest render says.
 */
export function useLiveComponent<Props extends object>(draw: Draw<Props>): ComponentType<Props> {
  const [{ Component, prepare, show }] = useState(() => createLiveComponent(draw));
  // The screen may draw it in this very render, with what goes with this state.
  prepare(draw);
  useLayoutEffect(show, [show, draw]);
  return Component;
}
