import { act } from '@testing-library/react-native';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useActivateQuest } from './use-activate-quest';

const mockLook = jest.fn();
jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => ({ refetchQuests: mockLook }) }));
jest.mock('@/generated/graphql-gateway', () => ({
  useActivateQuestMutation: () => [
    () => Promise.reject(new Error('Network request failed')),
    { called: true, loading: false },
  ],
}));

it('has not failed until it is known how the challenge stands, or nobody says', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  mockLook.mockImplementation(() => new Promise<void>((resolve) => void (answer = resolve)));
  const { result } = renderHookInApp(() => useActivateQuest({ questId: 'month' }));
  for (const end of [() => answer(), () => jest.advanceTimersByTimeAsync(5000)]) {
    const [activateQuest] = result.current;
    await act(async () => void activateQuest());
    expect(result.current[1].loading).toBe(true);
    await act(async () => end());
    expect(result.current[1].loading).toBe(false);
  }
});
