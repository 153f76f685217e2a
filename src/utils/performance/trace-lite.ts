import { createTrace, type Trace } from './firebase-perf-wrapper';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage/constants';

const MOST_ATTRIBUTES = 5;
const MOST_KEPT_TRACES = 250;

/** Keeps running traces referenced; bounded, since a caller may never stop one. */
const running = new Map<string, Trace>();

export interface LiteTrace {
  stop(): Promise<void>;
}

/**
 * Starts a trace that its caller stops. For steps that one function sees from start to end; use the
 * named traces where start and stop happen in different places. Gives nothing when tracing is
 * unavailable, and never fails.
 */
export function startTrace(
  name: string,
  attributes: Record<string, unknown> = {},
): LiteTrace | undefined {
  try {
    const trace = createTrace(name);
    const all = {
      cognitoId: NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN),
      ...attributes,
    };
    Object.entries(all)
      .filter(([, value]) => Boolean(value))
      .slice(0, MOST_ATTRIBUTES)
      .forEach(([attribute, value]) => trace.putAttribute(attribute, String(value)));

    if (running.size > MOST_KEPT_TRACES) {
      const [oldest] = running.keys();
      if (oldest !== undefined) running.delete(oldest);
    }
    running.set(name, trace);
    trace.start().catch(() => undefined);
    return {
      stop() {
        running.delete(name);
        return trace.stop().catch(() => undefined);
      },
    };
  } catch {
    return undefined;
  }
}
