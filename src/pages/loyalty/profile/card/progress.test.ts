import { getAnimationState, getProgressData } from './progress';
import { getTiers } from './tiers';
import { getAnimationDuration } from './use-progress-animation';

const tiersOf = (...points: number[]) => points.map((cost) => ({ points: cost, label: `${cost}` }));
const LADDER = tiersOf(100, 300, 600);

test.each([
  ['half of the way to the first', LADDER, 50, [50, 50, 0]],
  ['on the second', LADDER, 300, [50, 300, 2]],
  ['between two', LADDER, 450, [75, 150, 2]],
  ['beyond the last', LADDER, 700, [100, -700, 3]],
  ['two that cost the same', tiersOf(100, 100, 300), 100, [50, 200, 2]],
  ['a single one', tiersOf(100), 60, [0, 40, 0]],
  ['none', [], 60, [0, -60, 0]],
])('where a balance stands: %s', (_name, tiers, points, [percentage, needed, tier]) => {
  expect(getProgressData(tiers, points)).toEqual({
    progressPercentage: percentage,
    pointsNeededForNextTier: needed,
    currentTier: tier,
  });
});

test('only a gain moves, and across the first tier from there', () => {
  expect(getAnimationState(LADDER, 350, 60)).toMatchObject({ shouldAnimate: true, startValue: 0 });
  expect(getAnimationState(LADDER, 80, 20)).toMatchObject({ startValue: 20, targetValue: 80 });
  expect(getAnimationState(LADDER, 20, 80).shouldAnimate).toBe(false);
  expect(getAnimationState(LADDER, 80, 80).shouldAnimate).toBe(false);
  expect([30, 80, 500].map(getAnimationDuration)).toEqual([400, 800, 1200]);
});

test('a tier is the first reward of its category that the engine knows', () => {
  const category = (en: string, ...ids: string[]) => ({
    label: { en },
    rewards: ids.map((id) => ({ _id: id, loyaltyEngineId: id })),
  });
  const rewardCategories = [
    category('Big', 'gone', 'burger'),
    category('Small', 'coffee', 'burger'),
    category('', 'coffee'),
    category('Empty'),
  ];
  const engineRewardsMap = { coffee: { pointCost: 250 }, burger: { pointCost: 700 } };
  const tiers = getTiers({ rewardCategories, engineRewardsMap } as never);
  expect(tiers).toEqual(tiersOf(250, 700));
});
