import type { MarketingTileFragment } from '@/generated/sanity-graphql';
import { getWeekDay } from '@/state/menu/day-parts';

type RuleSet = MarketingTileFragment['ruleSet'];

/** That time of today; a text without hours, minutes and seconds is none. */
function atTime(time: string, now: Date): number {
  const [hours = Number.NaN, minutes = Number.NaN, seconds = Number.NaN] = time
    .split(':')
    .map((part) => Number.parseInt(part, 10));
  return new Date(now).setHours(hours, minutes, seconds, 0);
}

/** Whether a tile shows now. A day that its editor left open counts as allowed. */
export function tileShouldBeDisplayed(ruleSet: RuleSet, now = new Date()): boolean {
  if (ruleSet?.dayOfWeek?.[getWeekDay(now)] === false) return false;
  const { startTime, endTime } = ruleSet?.betweenTimes ?? {};
  if (!startTime || !endTime) return true;
  return atTime(startTime, now) <= now.getTime() && now.getTime() <= atTime(endTime, now);
}
