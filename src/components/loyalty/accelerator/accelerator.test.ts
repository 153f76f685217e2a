import {
  buildEntitiesWithBadgeMap,
  canEveryFirstAspectLeadToBadge,
  getShouldShowMenuObjectBadge,
} from './badge-map';
import { formatBonus } from './bonus';

const choice = (id: string, ...identifiers: string[]) => ({
  _type: 'pickerOption',
  option: { _id: id },
  pickerItemMappings: identifiers.map((pickerAspectValueIdentifier) => ({
    pickerAspectValueIdentifier,
  })),
});
const aspect = (...identifiers: string[]) => ({
  pickerAspectOptions: identifiers.map((identifier) => ({ identifier })),
});
const nuggets = {
  _id: 'nuggets',
  _type: 'picker',
  options: [
    choice('six-plain', 'six', 'plain'),
    choice('six-meal', 'six', 'meal'),
    choice('ten-plain', 'ten', 'plain'),
  ],
  pickerAspects: [aspect('six', 'ten'), aspect('plain', 'meal')],
};
const burger = { _id: 'burger', _type: 'item' };
const section = { _id: 'grill', _type: 'section', options: [burger, nuggets, null] };

it('marks what a promotion asks for and all that leads there', () => {
  const mark = (...ids: string[]) => [...buildEntitiesWithBadgeMap([section], new Set(ids))];
  expect(mark('burger')).toEqual(['burger', 'grill']);
  expect(mark('ten-plain')).toEqual(['nuggets', 'grill']);
  expect(mark('cola')).toEqual([]);
});

it('marks a picker only when no choice leads astray', () => {
  const isMarked = (...ids: string[]) => getShouldShowMenuObjectBadge(nuggets, new Set(ids));
  expect(isMarked('six-plain', 'six-meal', 'ten-plain')).toBe(true);
  expect(isMarked('six-plain', 'ten-plain')).toBe(false);

  const canLead = (...ids: string[]) =>
    canEveryFirstAspectLeadToBadge(nuggets, buildEntitiesWithBadgeMap([nuggets], new Set(ids)));
  expect(canLead('six-plain', 'ten-plain')).toBe(true);
  expect(canLead('six-plain', 'six-meal')).toBe(false);
});

it.each([
  [999, 2, '+999'],
  [1000, 2, '+1K'],
  [1250, 0, '+1.3K'],
  [1150, 0, '+1.1K'],
  [1999, 0, '+2K'],
  [0, 2, '2x'],
])('writes a bonus of %d points and times %d as %s', (bonusPoints, pointsMultiplier, text) => {
  expect(formatBonus({ bonusPoints, pointsMultiplier })).toBe(text);
});
