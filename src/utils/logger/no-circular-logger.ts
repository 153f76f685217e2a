/**
 * For the modules that the logger itself stands on (storage, above all): they can't import it. What
 * they report before the logger is there waits for it.
 */
export type LevelName = 'trace' | 'debug' | 'info' | 'warn' | 'error' | 'fatal';
type Sink = (level: LevelName, record: Record<string, unknown>) => void;

let sink: Sink | undefined;
let waiting: [LevelName, Record<string, unknown>][] = [];

export function setLoggerSink(next: Sink): void {
  sink = next;
  const missed = waiting;
  waiting = [];
  for (const [level, record] of missed) void noCircularLogger(level, record);
}

export async function noCircularLogger(
  level: LevelName,
  record: Record<string, unknown>,
): Promise<void> {
  await Promise.resolve();
  try {
    if (sink) sink(level, { ...record });
    else waiting.push([level, record]);
  } catch {
    // Reporting a trouble must never become one.
  }
}
