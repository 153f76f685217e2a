/*
 * Keeps traces by name in module state, so that one part of the app can start a trace and another
 * can stop it or add attributes knowing only the name. Starting stores a record at once, holding
 * the promise of the started trace; the other functions await that promise, so they may be called
 * before the start has finished. Failures are logged and not thrown, which lets callers ignore the
 * returned promises. Durations also feed a mean per name, held in memory.
 */
import { updateId } from '@/platform/app-info/update';
import { createTrace, type Trace } from './firebase-perf-wrapper';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage/constants';
import { logger } from '@/utils/logger';

import type { TraceAttribute } from './event-bus';
import { AttributeName } from './trace-names';

interface TraceRecord {
  startTime: Date;
  firebaseTrace: Promise<Trace>;
  unstoppedTimeout: ReturnType<typeof setTimeout> | undefined;
}

interface Average {
  count: number;
  movingAverageMS: number;
}

/**
 * One record per name: a second start under the same name replaces the first, so two traces that
 * overlap need different names.
 */
const traces = new Map<string, TraceRecord>();
const averages = new Map<string, Average>();

/**
 * Being async, this turns an error thrown by createTrace into a rejected promise, so whoever
 * awaits the record sees it.
 */
async function begin(name: string): Promise<Trace> {
  const trace = createTrace(name);
  await trace.start();
  return trace;
}

export const getTrace = (name: string): TraceRecord | undefined => traces.get(name);

/** Starts the trace of that name anew; one that outlives its time-out is warned about. */
export async function startTrace(traceName: string, timeoutMs?: number): Promise<void> {
  try {
    logger.debug(`startTrace: ${traceName}`);
    const startTime = new Date();
    const firebaseTrace = begin(traceName);
    // Only warns; the trace keeps running and can still be stopped later.
    const warn = () =>
      logger.warn({
        message: `Trace ${traceName} took longer than ${timeoutMs}ms to occur`,
        isTraceTimeout: true,
        traceName,
        durationMs: Date.now() - startTime.getTime(),
      });
    // A time-out of 0 counts as none.
    const unstoppedTimeout = timeoutMs ? setTimeout(warn, timeoutMs) : undefined;
    // Stored before the await: a stop that follows at once must find the record, or it would
    // return early and leave the trace open.
    traces.set(traceName, { startTime, firebaseTrace, unstoppedTimeout });
    await firebaseTrace;
  } catch (error) {
    logger.error({ error, traceName, message: 'Performance.startTrace error' });
  }
}

export async function stopTrace(
  traceName: string,
  attributes?: Record<string, string>,
): Promise<void> {
  try {
    const record = traces.get(traceName);
    if (!record) return;
    clearTimeout(record.unstoppedTimeout);
    // Taken before the await, so that a slow start of the trace does not lengthen the logged
    // duration.
    const durationMs = Date.now() - record.startTime.getTime();

    const trace = await record.firebaseTrace;
    trace.putAttribute(AttributeName.OTA_UPDATE_ID, updateId ?? 'UNKNOWN');
    const cognitoId = NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN);
    if (cognitoId) trace.putAttribute(AttributeName.COGNITO_ID, cognitoId);
    for (const [name, value] of Object.entries(attributes ?? {})) trace.putAttribute(name, value);

    const { movingAverageMS } = updateAverage(traceName, durationMs);
    logger.trace(`traceAverageDuration: ${traceName} ${movingAverageMS}ms`);
    logger.trace(`stopTrace: ${traceName} ${durationMs}ms`);
    void trace.stop();
  } catch (error) {
    logger.error({ error, traceName, message: 'Performance.stopTrace error' });
  }
}

function updateAverage(traceName: string, durationMs: number): Average {
  const { count, movingAverageMS } = averages.get(traceName) ?? { count: 0, movingAverageMS: 0 };
  // A mean over all durations of this name, not over a window. Durations of 100, 200 and 600 give
  // 100, then (100 * 1 + 200) / 2 = 150, then (150 * 2 + 600) / 3 = 300.
  const next = {
    count: count + 1,
    movingAverageMS: (movingAverageMS * count + durationMs) / (count + 1),
  };
  averages.set(traceName, next);
  return next;
}

export async function setAttribute(
  traceName: string,
  attributeName: string,
  value: string,
): Promise<void> {
  try {
    const record = traces.get(traceName);
    // Without a record the attribute is dropped silently.
    if (record) (await record.firebaseTrace).putAttribute(attributeName, value);
  } catch (error) {
    const message = 'Performance.setAttribute error';
    logger.info({ error, traceName, attributeName, message });
  }
}

export async function setAttributes(
  traceName: string,
  attributes?: TraceAttribute[],
): Promise<void> {
  // setAttribute catches its own errors, so one failing attribute neither rejects this nor holds
  // back the others.
  await Promise.all(
    (attributes ?? []).map(({ name, value }) => setAttribute(traceName, name, value)),
  );
}

export async function getAttribute(
  traceName: string,
  attributeName: string,
): Promise<string | null> {
  try {
    const record = traces.get(traceName);
    // Caught just below: a trace that was never started is logged and gives null, the same answer
    // as for an attribute that is not set.
    if (!record) throw new Error(`${traceName} not started`);
    return (await record.firebaseTrace).getAttribute(attributeName) ?? null;
  } catch (error) {
    const message = 'Performance.getAttribute error';
    logger.info({ error, traceName, attributeName, message });
    return null;
  }
}
