import { act, fireEvent, screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import { setTakeoverCampaigns } from '@/state/app-takeover';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { PaymentProcessLoading } from './payment-process-loading';
import { reefton } from './reefton';

const mockFilm = { end: () => {} };
jest.mock('@/platform/video/looping', () => ({
  LoopingVideo: ({ onFirstEnd }: { onFirstEnd: () => void }) => {
    mockFilm.end = onFirstEnd;
    return null;
  },
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/state/amplitude/log-event', () => ({ logEvent: jest.fn() }));

const flags = {
  'app-takeover': [{ name: 'reefton', startDate: '2000-01-01', endDate: '2100-01-01' }],
};
const endFilm = () => act(() => mockFilm.end());
const close = () => {
  act(() => jest.advanceTimersByTime(15_000));
  fireEvent.press(screen.getByTestId('modal-close-button'));
};

beforeEach(() => {
  jest.useFakeTimers();
  setTakeoverCampaigns({ reefton: () => reefton });
});

type Step = 'placed' | 'film ends' | 'guest closes';

it.each<[Step[], after: number]>([
  [['film ends', 'placed', 'film ends'], 2],
  [['placed', 'film ends', 'film ends'], 2],
  [['guest closes', 'placed', 'film ends'], 2],
  [['placed', 'guest closes', 'film ends'], 2],
  [['film ends', 'guest closes'], 0],
])('%j: the confirmation opens once, after step %i', (steps, after) => {
  const navigate = jest.fn();
  const draw = (isPlaced: boolean) => (
    <PaymentProcessLoading commitOrderSuccess={isPlaced} navigateToOrderConfirmation={navigate} />
  );
  const { rerender } = renderInApp(draw(false), { flags });
  expect(screen.queryByTestId('modal-close-button')).toBeNull();
  steps.forEach((step, at) => {
    if (step === 'placed') rerender(draw(true));
    else if (step === 'film ends') endFilm();
    else close();
    expect(navigate).toHaveBeenCalledTimes(after > 0 && at + 1 >= after ? 1 : 0);
  });
});
