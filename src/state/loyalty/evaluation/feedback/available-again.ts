import { addDays } from 'date-fns/addDays';
import { addQuarters } from 'date-fns/addQuarters';
import { startOfQuarter } from 'date-fns/startOfQuarter';

/** When the retail partner's offers can be had again: some each quarter, the others each day. */
export const getNextQuarterDate = (now = new Date()): Date => startOfQuarter(addQuarters(now, 1));
export const getTomorrowDate = (now = new Date()): Date => addDays(now, 1);
