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
