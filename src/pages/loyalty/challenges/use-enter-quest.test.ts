import { renderHook } from '@testing-library/react-native';

import { useActivateQuest } from '@/state/loyalty/quests/use-activate-quest';

import { useEnterQuest } from './use-enter-quest';

jest.mock('@/state/loyalty/quests/use-activate-quest', () => ({ useActivateQuest: jest.fn() }));
jest.mock('@/state/loyalty/quests/use-quest-detail', () => ({
  useCmsQuestDetailLazyQuery: () => [jest.fn(), { loadingCmsQuestDetail: false }],
}));

it.each([
  ['a challenge that the engine refuses', 'NOT_ENROLLED', { error: new Error() }, true],
  ['an answer without a challenge', 'NOT_ENROLLED', { data: { loyaltyActivateQuest: null } }, true],
  ['a lost answer to what was done', 'ACTIVATED', { error: new Error() }, false],
])('%s: %s', (_name, status, answer, hasFailed) => {
  jest
    .mocked(useActivateQuest)
    .mockReturnValue([jest.fn(), { called: true, loading: false, ...answer }] as never);
  const quest = { loyaltyQuest: { id: 'month', status }, cmsQuestCard: { _id: 'card' } };
  const { result } = renderHook(() => useEnterQuest(quest as never));
  expect(result.current.hasFailed).toBe(hasFailed);
});
