import { useRef, useState, type PointerEvent, type ReactNode } from 'react';
import { ActivityIndicator, View, type RefreshControlProps } from 'react-native';

/** Pulled further than this, the page reloads. */
const PULL_DISTANCE = 60;

/**
 * The browser's own has no gesture. This one wraps the scroll view, as the platform's does, and
 * hears a pull that begins at its top.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  children,
  style,
}: RefreshControlProps & { children?: ReactNode }) {
  const start = useRef<number | undefined>(undefined);
  const [pull, setPull] = useState(0);

  const begin = (event: PointerEvent<HTMLDivElement>) => {
    const scroller = event.currentTarget.querySelector<HTMLElement>('[data-testid], div');
    const isAtTop = !scroller || scroller.scrollTop <= 0;
    start.current = isAtTop && !refreshing ? event.clientY : undefined;
  };
  const move = (event: PointerEvent<HTMLDivElement>) => {
    if (start.current !== undefined) setPull(Math.max(0, event.clientY - start.current));
  };
  const end = () => {
    if (start.current !== undefined && pull > PULL_DISTANCE) onRefresh?.();
    start.current = undefined;
    setPull(0);
  };
  const isShown = refreshing || pull > PULL_DISTANCE / 2;
  return (
    <div
      onPointerDown={begin}
      onPointerMove={move}
      onPointerUp={end}
      onPointerCancel={end}
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
        position: 'relative',
      }}
    >
      {isShown ? (
        <View
          testID="refresh-indicator"
          style={{
            position: 'absolute',
            top: 10 + progressViewOffset,
            alignSelf: 'center',
            zIndex: 1,
            padding: 10,
            borderRadius: 20,
            backgroundColor: 'white',
            boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
            pointerEvents: 'none',
          }}
        >
          <ActivityIndicator color="black" />
        </View>
      ) : null}
      <View style={[{ flex: 1, minHeight: 0 }, style]}>{children}</View>
    </div>
  );
}
