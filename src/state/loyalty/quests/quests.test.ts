import type { LoyaltyQuestStatus } from '@/generated/graphql-gateway/enums';

import { formatQuestDates } from './dates';
import {
  formatCompletedChallengeMessage,
  getButtonText,
  getProductRequirementCmsIds,
} from './rules';

test('the products of a challenge, each once', () => {
  const step = (...ids: string[]) => ({
    cartRequirements: [ids.map((id) => ({ id, quantity: 1 }))],
  });
  const steps = [step('x', 'y'), { cartRequirements: null }, step('y', 'z')];
  expect(getProductRequirementCmsIds({ steps } as never)).toEqual(['x', 'y', 'z']);
  expect(getProductRequirementCmsIds(undefined)).toEqual([]);
});

test.each([
  ['NOT_ENROLLED', false, 'Take it on'],
  ['ACTIVATED', false, 'Order now'],
  ['COMPLETED', false, 'See your points'],
  ['COMPLETED', true, ''],
  ['NOT_COMPLETED', false, ''],
])('%s, redeemed %s: the button says "%s"', (status, incentiveRedeemed, text) => {
  const cmsQuestCardUI = {
    _id: 'texts',
    notEnrolledButton: { locale: 'Take it on' },
    enrolledButton: { locale: 'Order now' },
    completedButton: { locale: 'See your points' },
  };
  const questStatus = status as LoyaltyQuestStatus;
  expect(getButtonText({ questStatus, incentiveRedeemed, cmsQuestCardUI })).toBe(text);
});

test('its days, wherever the guest is, and its points', () => {
  expect(formatQuestDates('2025-02-01', '2025-02-22')).toEqual(['Feb 1st', 'Feb 22nd, 2025']);
  expect(formatQuestDates('2024-12-01T05:00:00Z', '2025-01-31', 'fr')).toEqual([
    '1 déc. 2024',
    '31 janv. 2025',
  ]);
  expect(() => formatQuestDates('soon', '2025-01-31')).toThrow('soon is not a date');
  const description = 'You earned {points} points!';
  expect(formatCompletedChallengeMessage({ description, quest: { bonusPoints: 150 } })).toBe(
    'You earned 150 points!',
  );
  expect(formatCompletedChallengeMessage({ description, quest: undefined })).toContain('0 points');
});
