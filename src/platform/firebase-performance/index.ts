import { createDeliveryQueue, post } from '@/platform/delivery';

import { timeSinceLaunch } from './time-since-launch';

/** One measured span with its attributes. */
export interface Trace {
  start(): Promise<void>;
  stop(): Promise<void>;
  putAttribute(name: string, value: string): void;
  getAttribute(name: string): string | undefined;
}

interface TraceReport {
  name: string;
  startedAt: number;
  durationMs: number;
  attributes: Record<string, string>;
}

/**
 * Custom traces. The vendor takes them only from its native package, which this build has not, so
 * they leave the device only where an address takes them; without one nothing is kept.
 */
let address: string | undefined;
export function setPerformanceAddress(next: string | undefined): void {
  address = next;
}

const reports = createDeliveryQueue<TraceReport>({
  waitMs: 2000,
  deliver: async (traces) => {
    if (address) await post(address, { traces });
  },
});

export function createTrace(name: string): Trace {
  const attributes: Record<string, string> = {};
  let startedAt: number | undefined;
  return {
    start() {
      startedAt = Date.now();
      return Promise.resolve();
    },
    stop() {
      if (startedAt !== undefined) report(name, startedAt, attributes);
      // A trace counts once, however often it is stopped.
      startedAt = undefined;
      return Promise.resolve();
    },
    putAttribute(attribute, value) {
      attributes[attribute] = value;
    },
    getAttribute: (attribute) => attributes[attribute],
  };
}

/** Ends the trace that runs since the system began to start the app. */
export function stopNativeTrace(name: string): Promise<void> {
  const age = timeSinceLaunch();
  if (age !== undefined) report(name, Date.now() - age, {});
  return Promise.resolve();
}

function report(name: string, startedAt: number, attributes: Record<string, string>) {
  if (!address) return;
  const durationMs = Math.round(Date.now() - startedAt);
  reports.add({
    name,
    startedAt: Math.round(startedAt),
    durationMs,
    attributes: { ...attributes },
  });
}
