/** The sandbox's time: the machine's, moved on as far as a test has asked. */
export interface Clock {
  now(): Date;
  advance(milliseconds: number): void;
  reset(): void;
}

export function createClock(): Clock {
  let offset = 0;
  return {
    now: () => new Date(Date.now() + offset),
    advance: (milliseconds) => {
      offset += milliseconds;
    },
    reset: () => {
      offset = 0;
    },
  };
}
