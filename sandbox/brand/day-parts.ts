import type { Restaurant } from './restaurants';
import { t, type Text } from './text';

/** A time of the day at which some of the menu is sold. The app knows it by its key. */
export interface DayPart {
  key: string;
  name: Text;
  open: string;
  close: string;
}

export const BREAKFAST = 'Breakfast';
export const MAIN_MENU = 'Main Menu';
export const BURGERS_FOR_BREAKFAST = 'Zedozid ave Roziduvuv';
export const ALL_DAY: readonly string[] = [BREAKFAST, MAIN_MENU];

export const dayParts: readonly DayPart[] = [
  { key: BREAKFAST, name: t('Breakfast', 'Déjeuner'), open: '06:00', close: '11:00' },
  {
    key: BURGERS_FOR_BREAKFAST,
    name: t('Burgers for breakfast', 'Burgers au déjeuner'),
    open: '06:00',
    close: '11:00',
  },
  // As long as anybody cooks, there is something to order.
  { key: MAIN_MENU, name: t('Main menu', 'Menu principal'), open: '00:00', close: '23:59' },
];

export const dayPartsOf = ({ hasBurgersForBreakfast }: Restaurant): readonly DayPart[] =>
  dayParts.filter(({ key }) => key !== BURGERS_FOR_BREAKFAST || hasBurgersForBreakfast);
