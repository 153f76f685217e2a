import type { DayPart } from '../../brand/day-parts';

const DAYS = ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'];

/** The same hours on every day, as the menus write them. */
export const weekOf = ({ open, close }: DayPart): Record<string, string> =>
  Object.fromEntries(
    DAYS.flatMap((day) => [
      [`${day}Open`, open],
      [`${day}Close`, close],
    ]),
  );
