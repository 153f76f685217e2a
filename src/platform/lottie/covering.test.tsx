import { act, render } from '@testing-library/react-native';
import { Suspense, use, type Ref } from 'react';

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

const never = new Promise<null>(() => undefined);
const Away = () => use(never);

test('an animation that is over stays so when the guest comes back to its tab', async () => {
  // As a phone does it with the pages of tabs that are out of sight.
  const tab = (isAway: boolean) => (
    <Suspense fallback={null}>
      <CoveringLottie url="https://cdn.example/hero.json" />
      {isAway ? <Away /> : null}
    </Suspense>
  );
  const { rerender } = render(tab(false));
  act(() => mockFinish({ nativeEvent: { isCancelled: false } }));
  for (const isAway of [true, false]) await act(async () => rerender(tab(isAway)));
  expect(mockPlay).toHaveBeenCalledTimes(1);
});
