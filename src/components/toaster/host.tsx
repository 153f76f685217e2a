import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Toast } from './toast';

export interface ToastOptions {
  placement?: 'top' | 'bottom';
  /** How long it stays, in ms. */
  duration?: number;
  /** Style of the toast's own container. */
  style?: StyleProp<ViewStyle>;
}

export interface ToastHost {
  show(content: ReactElement, options?: ToastOptions): void;
  hideAll(): void;
}

interface ShownToast extends ToastOptions {
  id: number;
  content: ReactElement;
}

/** Where toasts appear: over everything that is drawn before it, and never in its way. */
export function ToastContainer({ ref }: { ref: Ref<ToastHost> }) {
  const [toasts, setToasts] = useState<readonly ShownToast[]>([]);
  const lastId = useRef(0);
  const insets = useSafeAreaInsets();

  useImperativeHandle(
    ref,
    () => ({
      show(content, options = {}) {
        lastId.current += 1;
        const id = lastId.current;
        setToasts((shown) => [...shown, { ...options, id, content }]);
        setTimeout(
          () => setToasts((shown) => shown.filter((toast) => toast.id !== id)),
          options.duration ?? 5000,
        );
      },
      hideAll: () => setToasts([]),
    }),
    [],
  );

  return (['top', 'bottom'] as const).map((placement) => (
    <View
      key={placement}
      aria-live="polite"
      style={[
        styles.stack,
        placement === 'top' ? { top: insets.top + 8 } : { bottom: insets.bottom + 8 },
      ]}
    >
      {toasts
        .filter((toast) => (toast.placement ?? 'bottom') === placement)
        .map(({ id, content, style }) => (
          <Toast key={id} style={style}>
            {content}
          </Toast>
        ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  stack: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 1000,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
