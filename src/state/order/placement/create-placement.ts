import { next, openOrder, resume } from './machine';
import type { Command, Event, PricedOrder, State, Step } from './machine';

export interface Hands {
  /**
   * Answers once, but for a commit that is still 'open': its answer follows. A second answer, and one
   * that comes after a sign-out or another commit, goes nowhere.
   */
  carryOut: (command: Command, answer: (event: Event) => void) => void;
  /** Remembers across restarts the order whose fate is open. */
  keep: (order: PricedOrder | undefined) => void;
}

/** Runs the state machine: holds its state and has its commands carried out. */
export function createPlacement({ carryOut, keep }: Hands) {
  let state: State = { at: 'rest' };
  /** Grows with every guest that leaves. */
  let life = 0;
  let lastCommit: Command | undefined;
  const listeners = new Set<() => void>();

  function enter([after, command]: Step) {
    const isOpenBefore = openOrder(state) !== undefined;
    state = after;
    const order = openOrder(after);
    // What must not be forgotten is written first, and what may be forgotten last.
    if (order) keep(order);
    if (command) {
      const ownLife = life;
      let isAnswered = false;
      if (command.do === 'commit') lastCommit = command;
      carryOut(command, (event) => {
        if (isAnswered || ownLife !== life) return;
        if (command.do === 'commit' && command !== lastCommit) return;
        isAnswered = event.type !== 'committed' || event.answer !== 'open';
        happen(event);
      });
    }
    if (!order && isOpenBefore) keep(undefined);
    listeners.forEach((listener) => listener());
  }

  function happen(event: Event) {
    const step = next(state, event);
    if (step[0] !== state) enter(step);
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    happen,
    /** A start has found this order on the device. */
    resume(order: PricedOrder) {
      if (state.at === 'rest') enter(resume(order));
    },
    /** The guest has left, with all that was theirs. */
    drop() {
      life += 1;
      if (openOrder(state)) keep(undefined);
      state = { at: 'rest' };
      listeners.forEach((listener) => listener());
    },
  };
}

export type Placement = ReturnType<typeof createPlacement>;
