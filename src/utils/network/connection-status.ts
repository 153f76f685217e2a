import {
  refreshDeviceConnection,
  UNKNOWN_CONNECTION_TYPE,
  watchDeviceConnection,
  type DeviceConnection,
} from '@/platform/connectivity';
import { deepEqual } from '@/utils/equality';
import { addLoggingContext, logger } from '@/utils/logger';

import { getGraphqlGatewayApiUrl } from './gateway-address';

export { appStateInfo, UI_RESPONSE_TIME_TO_REACHABILITY_FAILED } from './app-state-info';

export interface ConnectionStatus extends DeviceConnection {
  /** Whether the gateway answers; absent until that is known. */
  isInternetReachable?: boolean;
}

type StatusListener = (status: ConnectionStatus) => void;

const HEALTH_CHECK_TIMEOUT_MS = 5000;
const NEXT_CHECK_WHEN_REACHABLE_MS = 60_000;
const NEXT_CHECK_WHEN_UNREACHABLE_MS = 2500;
const ANNOUNCEMENT_QUIET_MS = 2500;

let device: DeviceConnection = { isConnected: true, type: UNKNOWN_CONNECTION_TYPE };
let isGatewayReachable = true;
let nextCheck: ReturnType<typeof setTimeout> | undefined;
let isTracking = false;
const listeners: StatusListener[] = [];

/** The one view of the connection, for code outside screens. The record is replaced, not changed. */
export const staticConnectionStatus: { current: ConnectionStatus } = { current: { ...device } };

export function addNetworkStatusListener(listener: StatusListener): () => void {
  listeners.push(listener);
  return () => {
    const at = listeners.indexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
  };
}

function notify() {
  const status = { ...device, isInternetReachable: isGatewayReachable };
  staticConnectionStatus.current = status;
  addLoggingContext({ networkConnectionStatus: status });
  for (const listener of [...listeners]) listener(status);
}

function setReachable(reachable: boolean, record: Record<string, unknown>) {
  if (reachable === isGatewayReachable) return;
  isGatewayReachable = reachable;
  logger.info(record);
  notify();
}

/**
 * Asks the gateway for next to nothing. A connected phone may still reach nobody: a hotel's sign-in
 * page, a mast without backhaul.
 */
async function checkGateway() {
  clearTimeout(nextCheck);
  const controller = new AbortController();
  const timeout = setTimeout(() => controller.abort(), HEALTH_CHECK_TIMEOUT_MS);
  try {
    const { ok } = await fetch(`${getGraphqlGatewayApiUrl()}?query=%7B__typename%7D`, {
      method: 'GET',
      signal: controller.signal,
    });
    setReachable(
      ok,
      ok
        ? { message: '[BadNetwork] Network restored', isNetworkRestored: true }
        : {
            message: '[BadNetwork] Network health check failed !res.ok',
            isNetworkHealthCheckFailed: true,
            isBadNetworkDetected: true,
            notOkRes: true,
          },
    );
  } catch (error) {
    setReachable(false, {
      message: '[BadNetwork] Network health check failed - catch',
      error: controller.signal.aborted ? new Error('Request timed out') : error,
      isNetworkHealthCheckFailed: true,
      isBadNetworkDetected: true,
    });
  } finally {
    clearTimeout(timeout);
    clearTimeout(nextCheck);
    nextCheck = setTimeout(
      () => void checkGateway(),
      isGatewayReachable ? NEXT_CHECK_WHEN_REACHABLE_MS : NEXT_CHECK_WHEN_UNREACHABLE_MS,
    );
  }
}

/** Begins to watch, once for the app's life. */
export function startConnectionTracking(): void {
  if (isTracking) return;
  isTracking = true;
  void checkGateway();
  let isFirstReport = true;
  watchDeviceConnection((connection) => {
    // The first one is news also when it says what was assumed: until then nobody knows.
    if (!isFirstReport && deepEqual(connection, device)) return;
    isFirstReport = false;
    device = connection;
    notify();
  });
}

function checkNow() {
  refreshDeviceConnection();
  void checkGateway();
}

let quiet: ReturnType<typeof setTimeout> | undefined;
let isCheckDue = false;

/**
 * Tells the tracker that a request just failed on the network. The first call of a burst checks at
 * once, the others together cause one more check when the burst is over.
 */
export function announceApiCallNetworkFailure(): void {
  if (!isTracking) return;
  if (quiet === undefined) checkNow();
  else isCheckDue = true;
  clearTimeout(quiet);
  quiet = setTimeout(() => {
    quiet = undefined;
    if (!isCheckDue) return;
    isCheckDue = false;
    checkNow();
  }, ANNOUNCEMENT_QUIET_MS);
}
