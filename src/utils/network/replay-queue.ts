/** A call that waits for the network. */
export interface ReplayEntry {
  run(): void;
  /** Settles the waiting caller when its place is needed: no screen may wait for ever. */
  drop(): void;
}

/** How many calls a phone without a network keeps. */
const MOST_WAITING = 26;

/** Calls that wait for the network, in the order of their arrival; a full queue drops its oldest. */
export class ReplayQueue<Entry extends ReplayEntry = ReplayEntry> {
  private entries: Entry[] = [];

  /** Another order than that of arrival, if one counts. */
  constructor(private readonly compare: (one: Entry, other: Entry) => number = () => 0) {}

  add(entry: Entry): void {
    if (this.entries.length >= MOST_WAITING) this.entries.shift()?.drop();
    this.entries.push(entry);
    this.entries.sort(this.compare);
  }

  has(wanted: (entry: Entry) => boolean): boolean {
    return this.entries.some(wanted);
  }

  remove(entry: Entry): void {
    this.entries = this.entries.filter((other) => other !== entry);
  }

  takeNewest(wanted: (entry: Entry) => boolean = () => true): Entry | undefined {
    return this.take(this.entries.findLast(wanted));
  }

  takeOldest(wanted: (entry: Entry) => boolean): Entry | undefined {
    return this.take(this.entries.find(wanted));
  }

  private take(entry: Entry | undefined): Entry | undefined {
    if (entry) this.remove(entry);
    return entry;
  }
}
