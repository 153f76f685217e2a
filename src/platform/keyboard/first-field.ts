import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** From its first drawing on; it has come in by then. */
const LAYER_STANDS_AFTER_MS = 400;

/**
 * For the field that a sheet or a modal begins with. A phone opens no keyboard for one that takes the
 * focus before the layer around it stands; `autoFocus` is for fields that come later.
 */
export function useFirstField() {
  const ref = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => ref.current?.focus(), LAYER_STANDS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return { ref };
}
