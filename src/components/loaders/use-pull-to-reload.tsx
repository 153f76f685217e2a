import { useRef, useState, type ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';

import { RefreshControl } from '@/platform/refresh-control';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { noop } from '@/utils/noop';

const SHORTEST_RELOAD_MS = 750;

export interface PullToReloadOptions {
  onRefresh: () => unknown;
  isDisabled?: boolean;
  /** Moves the indicator down. */
  progressViewOffset?: number;
}

export interface PullToReloadProps {
  refreshControl?: ReactElement<RefreshControlProps>;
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
}: PullToReloadOptions): { pullToReloadProps: PullToReloadProps } {
  const isMobile = useIsMobileBreakpoint();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isRunning = useRef(false);
  if (!isMobile || isDisabled) return { pullToReloadProps: {} };

  const reload = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsRefreshing(true);
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
    await Promise.all([
      Promise.resolve()
        .then(onRefresh)
        // The screen tells of its own failures.
        .catch(noop),
      wait(SHORTEST_RELOAD_MS),
    ]);
    isRunning.current = false;
    setIsRefreshing(false);
  };
  return {
    pullToReloadProps: {
      refreshControl: (
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void reload()}
          progressViewOffset={progressViewOffset}
        />
      ),
    },
  };
}
