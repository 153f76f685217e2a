import { measurePage } from './measured-page';
import type { BenchResult } from './run';

/** Medians in milliseconds of a press that logs nothing, an event, a record. */
interface Measured {
  nothing: number;
  event: number;
  record: number;
  requestsDuringPresses: number;
  requests: number;
}

export default async function analytics(): Promise<BenchResult> {
  const measured = await measurePage<Measured>('analytics');
  if (measured.requests === 0) throw new Error('Nothing was ever sent');
  return {
    name: 'A press that logs, against the same press that does not',
    figures: {
      'with an event': measured.event / measured.nothing,
      'with a record': measured.record / measured.nothing,
      'without, ms': measured.nothing,
      'added by an event, ms': measured.event - measured.nothing,
      'added by a record, ms': measured.record - measured.nothing,
      'requests sent during a press': measured.requestsDuringPresses,
    },
    targets: { 'with an event': 1.6, 'with a record': 1.6, 'requests sent during a press': 0 },
  };
}
