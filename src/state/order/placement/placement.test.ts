import { createPlacement } from './create-placement';
import type { Progress } from './machine';
import { playGuest } from './test-guests';

/** Each a second of this machine's time for about a thousand guests. */
const GUESTS = 8000;

it('places one order for one press and tells the truth, whatever the line does', () => {
  let placed = 0;
  for (let seed = 1; seed <= GUESTS; seed += 1) {
    const guest = playGuest(seed);
    placed += guest.placed;
    if (guest.wrong.length > 0)
      throw new Error(`Guest ${seed}\n${guest.story.slice(-25).join('\n')}`);
  }
  expect(placed).toBeGreaterThan(GUESTS);
});

it('looks again at an order that showed no sign before it places another one', () => {
  const seen: Progress[] = ['priced', 'placed'];
  const done: string[] = [];
  const placement = createPlacement({
    keep: () => {},
    carryOut(command, answer) {
      done.push(command.do);
      if (command.do === 'prepare') answer({ type: 'prepared', payment: {} });
      if (command.do === 'commit') answer({ type: 'committed', answer: 'lost' });
      if (command.do === 'look') answer({ type: 'looked', progress: seen.shift(), took: 15_000 });
    },
  });
  placement.happen({ type: 'pressed', order: { id: 'first', cents: 1000 } });
  expect(placement.getState()).toMatchObject({ outcome: { what: 'not placed' } });
  placement.happen({ type: 'heard' });

  placement.happen({ type: 'pressed', order: { id: 'second', cents: 1000 } });
  expect(placement.getState()).toMatchObject({ outcome: { what: 'placed', order: 'first' } });
  expect(done).toEqual(['prepare', 'commit', 'look', 'look', 'empty cart']);
});
