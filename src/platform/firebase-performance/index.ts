import { createDeliveryQueue, post } from '@/platform/delivery';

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
      if (startedAt !== undefined && address) {
        const durationMs = Date.now() - startedAt;
        reports.add({ name, startedAt, durationMs, attributes: { ...attributes } });
      }
      return Promise.resolve();
    },
    putAttribute(attribute, value) {
      attributes[attribute] = value;
    },
    getAttribute: (attribute) => attributes[attribute],
  };
}
