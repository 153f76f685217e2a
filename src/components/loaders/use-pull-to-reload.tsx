import { useRef, useState, type ReactElement } from 'react';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';

import { RefreshControl } from '@/platform/refresh-control';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { isIos } from '@/utils/environment';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { noop } from '@/utils/noop';

import { PullHint } from './pull-hint';

const SHORTEST_RELOAD_MS = 750;
const DONE_MS = 1000;
/** Pulled down that far past its top, a page tells what letting go does. */
const PULLED_OFFSET = -30;

export interface PullToReloadOptions {
  onRefresh: () => unknown;
  isDisabled?: boolean;
  /** Moves the indicator down. */
  progressViewOffset?: number;
}

export interface PullToReloadProps extends Pick<
  ScrollViewProps,
  'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag'
> {
  refreshControl?: ReactElement<RefreshControlProps>;
}

interface PullToReload {
  pullToReloadProps: PullToReloadProps;
  /** Stands over the scroll view; Android draws its own. */
  pullToReloadSpinner?: ReactElement | null;
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Reloads when the guest pulls the page down. The indicator stays long enough to be seen, and goes
 * when the reload is over, however that ended.
 */
export function usePullToReload({
  onRefresh,
  isDisabled = false,
  progressViewOffset,
}: PullToReloadOptions): PullToReload {
  const isMobile = useIsMobileBreakpoint();
  const [isPulled, setIsPulled] = useState(false);
  const [phase, setPhase] = useState<'idle' | 'refreshing' | 'done'>('idle');
  const isDragging = useRef(false);
  const isRunning = useRef(false);
  if (!isMobile || isDisabled) return { pullToReloadProps: {} };

  const reload = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setPhase('refreshing');
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
    await Promise.all([
      Promise.resolve()
        .then(onRefresh)
        // The screen tells of its own failures.
        .catch(noop),
      wait(SHORTEST_RELOAD_MS),
    ]);
    isRunning.current = false;
    setPhase('done');
    setIsPulled(false);
    await wait(DONE_MS);
    setPhase((current) => (current === 'done' ? 'idle' : current));
  };
  const isRefreshing = phase === 'refreshing';
  return {
    pullToReloadProps: {
      refreshControl: (
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void reload()}
          progressViewOffset={progressViewOffset}
          tintColor="transparent"
        />
      ),
      onScroll: ({ nativeEvent }) =>
        setIsPulled(isDragging.current && nativeEvent.contentOffset.y <= PULLED_OFFSET),
      onScrollBeginDrag: () => {
        isDragging.current = true;
      },
      onScrollEndDrag: () => {
        isDragging.current = false;
      },
    },
    pullToReloadSpinner:
      isIos && phase !== 'done' ? (
        <PullHint isPulled={isPulled} isRefreshing={isRefreshing} />
      ) : null,
  };
}
