import { act, render } from '@testing-library/react-native';
import type { Ref } from 'react';

import { Tab } from '../../../tools/jest/tab';

import { CoveringLottie } from './covering';

interface PlayerProps {
  ref: Ref<object>;
  onAnimationFinish: (event: object) => void;
}
const mockPlay = jest.fn();
let mockFinish: PlayerProps['onAnimationFinish'];
jest.mock('lottie-react-native/lib/commonjs/specs/LottieAnimationViewNativeComponent', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    __esModule: true,
    default: function Player({ ref, onAnimationFinish }: PlayerProps) {
      useImperativeHandle(ref, () => ({}));
      mockFinish = onAnimationFinish;
      return null;
    },
    Commands: { play: () => void mockPlay() },
  };
});

test('an animation that is over stays so when the guest comes back to its tab', async () => {
  const tab = (isAway: boolean) => (
    <Tab isAway={isAway}>
      <CoveringLottie url="https://cdn.example/hero.json" />
    </Tab>
  );
  const { rerender } = render(tab(false));
  act(() => mockFinish({ nativeEvent: { isCancelled: false } }));
  for (const isAway of [true, false]) await act(async () => rerender(tab(isAway)));
  expect(mockPlay).toHaveBeenCalledTimes(1);
});
