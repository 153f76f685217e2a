/** A call that waits for the network. */
export interface ReplayEntry {
  run(): void;
  /** Settles the waiting caller when its place is needed: no screen may wait for ever. */
  drop(): void;
}

/** How many calls a phone without a network keeps. */
const MOST_WAITING = 26;

/** Calls that wait for the network, in the order of their arrival; a full queue drops its oldest. */
export class ReplayQueue {
  private entries: ReplayEntry[] = [];

  add(entry: ReplayEntry): void {
    if (this.entries.length >= MOST_WAITING) this.entries.shift()?.drop();
    this.entries.push(entry);
  }

  remove(entry: ReplayEntry): void {
    this.entries = this.entries.filter((other) => other !== entry);
  }

  takeNewest(): ReplayEntry | undefined {
    return this.entries.pop();
  }
}
