import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { useOnboardingContext, type WalkthroughValue } from './context';

import { OnboardingProvider, OnboardingStep } from '.';

jest.mock('expo-router', () => ({ router: { navigate: jest.fn() } }));
jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  default: () => ({ height: 800, width: 400 }),
}));

/** The target's lower end is 100 below the window's. */
const place = { x: 0, y: 0, width: 400, height: 200.4, pageX: 0, pageY: 700 };
let context: WalkthroughValue;

function Target() {
  context = useOnboardingContext();
  const [presses, setPresses] = useState(0);
  return <Text onPress={() => setPresses(presses + 1)}>pressed {presses}</Text>;
}

it('scrolls to its step, ends where the tile leads, and leaves the screen as it was', () => {
  jest
    .spyOn(View.prototype, 'measure')
    .mockImplementation((tell) =>
      tell(place.x, place.y, place.width, place.height, place.pageX, place.pageY),
    );
  const scrollTo = jest.fn();
  render(
    <OnboardingProvider
      stepsData={{ id: 'redeem', steps: [{ target_id: 'list' }] }}
      containerMetrics={{ pageY: 80 }}
      scrollViewRef={{ current: { scrollTo } }}
    >
      <OnboardingStep targetId="list" stepIndex="1">
        <Target />
      </OnboardingStep>
      <Text>Here is your list</Text>
    </OnboardingProvider>,
  );
  expect(screen.queryByText('Here is your list')).toBeNull();
  fireEvent(screen.getByText('pressed 0').parent!.parent!, 'layout');
  fireEvent.press(screen.getByText('pressed 0'));
  expect(context).toMatchObject({ isOnboardingAvailable: true, doneMeasures: true });

  act(() => context.launchOnboarding({ redirectLink: '/rewards' }));
  expect(screen.getByText('Here is your list')).toBeVisible();
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => context.setCurrentStep());
  expect(scrollTo).toHaveBeenCalledWith({ y: 180, animated: true });

  act(() => context.setHasDoneOnboarding({ redeem: true }));
  expect(router.navigate).toHaveBeenCalledWith('/rewards');
  expect(screen.queryByText('Here is your list')).toBeNull();
  expect(screen.getByText('pressed 1')).toBeVisible();
  expect(context.isOnboardingAvailable).toBe(false);
});
