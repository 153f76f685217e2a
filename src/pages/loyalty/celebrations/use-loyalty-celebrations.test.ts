import { AllowedCelebrationTypes } from '@/state/loyalty/incentives';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useLoyaltyCelebrations } from './use-loyalty-celebrations';

const notify = (id: string, notificationType: string) => ({
  id,
  notificationType,
  entityId: 'month',
  incentiveType: 'QUEST',
});
const mockLoyalty = {
  loyaltyUserId: undefined as string | undefined,
  loyaltyNotifications: [notify('1', 'CHALLENGED_ACTIVATED')],
  fetchLoyaltyNotifications: jest.fn(),
  markLoyaltyNotificationsAsRead: jest.fn(),
  openChallengeCompletedModal: jest.fn(),
};
jest.mock('expo-router', () => ({ useIsFocused: () => true, useSegments: () => [] }));
jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => mockLoyalty }));
jest.mock('@/state/loyalty/quests', () => ({
  useLoyaltyQuestQuery: () => ({ quest: { id: 'month', bonusPoints: 150 } }),
}));

it('greets a guest once with what comes beside the notifications of the last visit', () => {
  const allowedCelebrationTypes = [AllowedCelebrationTypes.CHALLENGE_COMPLETED];
  const { rerender } = renderHookInApp(() => useLoyaltyCelebrations({ allowedCelebrationTypes }));
  // Asked for before it is known whose they are, they would never come.
  expect(mockLoyalty.fetchLoyaltyNotifications).not.toHaveBeenCalled();
  mockLoyalty.loyaltyUserId = 'ann';
  rerender(undefined);
  expect(mockLoyalty.fetchLoyaltyNotifications).toHaveBeenCalledTimes(1);
  for (const id of ['2', '3']) {
    mockLoyalty.loyaltyNotifications = [
      ...mockLoyalty.loyaltyNotifications,
      notify(id, 'CHALLENGE_COMPLETED'),
    ];
    rerender(undefined);
  }
  expect(mockLoyalty.openChallengeCompletedModal).toHaveBeenCalledTimes(1);
  expect(mockLoyalty.markLoyaltyNotificationsAsRead).toHaveBeenCalledWith(['2']);
});
