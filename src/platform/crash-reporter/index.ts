import { createDeliveryQueue, post, RefusedError, type DeliveryQueue } from '@/platform/delivery';
import { redactText, toSafeRecord } from '@/platform/delivery/redact';
import { endRun } from '@/platform/error-handler';
import { createSyncStorage } from '@/platform/sync-storage';

interface CrashReport {
  message: string;
  stack?: string;
  attributes: Record<string, string>;
  log: string[];
  time: string;
  isCrash: boolean;
}

const KEPT_LOG_LINES = 64;
const LAST_CRASH = 'last-crash';

/**
 * Crash reports of this process: errors with the attributes and log lines of their moment. There is
 * no native reporter in this build, so a crash outside JavaScript leaves no report, and reports
 * leave the device only where an address takes them.
 */
export interface CrashReporter {
  /** Where reports go, from now on also that of the last run's crash. */
  setAddress(address: string | undefined): void;
  setAttributes(attributes: Record<string, string>): void;
  log(line: string): void;
  recordError(error: unknown): void;
  /** Sends what waits without waiting for company. */
  sendUnsentReports(): void;
  /** Ends the run: the last resort when neither a reload nor cleared storage has helped. */
  crash(): void;
}

let address: string | undefined;
let attributes: Record<string, string> = {};
let lines: string[] = [];
const storage = createSyncStorage('crash-reports');
const queue: DeliveryQueue<CrashReport> = createDeliveryQueue({
  maxWaiting: 50,
  deliver: async (batch) => {
    if (!address) throw new RefusedError('No address for crash reports');
    await post(address, { reports: batch });
  },
});

function createReport(error: unknown, isCrash: boolean): CrashReport {
  const { message, stack } = error instanceof Error ? error : new Error(String(error));
  const safe = toSafeRecord({ message, stack, attributes, log: lines });
  return { ...(safe as unknown as CrashReport), time: new Date().toISOString(), isCrash };
}

export const crashReporter: CrashReporter = {
  setAddress(next) {
    address = next;
    const lastCrash = storage.getItem(LAST_CRASH);
    if (!address || !lastCrash) return;
    storage.removeItem(LAST_CRASH);
    queue.add(JSON.parse(lastCrash) as CrashReport);
  },
  setAttributes(added) {
    attributes = { ...attributes, ...added };
  },
  log(line) {
    lines = [...lines, redactText(line)].slice(-KEPT_LOG_LINES);
  },
  recordError: (error) => queue.add(createReport(error, false)),
  sendUnsentReports: () => void queue.flush(),
  crash() {
    const error = new Error('Forced crash');
    // Nothing can be sent by a run that ends; the next one does.
    storage.setItem(LAST_CRASH, JSON.stringify(createReport(error, true)));
    endRun(error);
  },
};
