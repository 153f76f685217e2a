import { fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { useOnboardingContext } from './context';

import { OnboardingProvider, OnboardingStep } from '.';

jest.mock('expo-router', () => ({ router: { navigate: jest.fn() } }));
jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  default: () => ({ height: 800, width: 400 }),
}));

function List() {
  const { isOnboardingAvailable, launchOnboarding } = useOnboardingContext();
  const [presses, setPresses] = useState(0);
  const launch = () => launchOnboarding({ redirectLink: '/rewards' });
  return (
    <>
      <Text onPress={() => setPresses(presses + 1)}>Pressed: {presses}</Text>
      {isOnboardingAvailable ? <Text onPress={launch}>Show me</Text> : null}
    </>
  );
}

function Guide() {
  const { doneMeasures, setCurrentStep, setHasDoneOnboarding } = useOnboardingContext();
  return (
    <>
      {doneMeasures ? <Text onPress={setCurrentStep}>Next</Text> : null}
      <Text onPress={() => setHasDoneOnboarding({ redeem: true })}>Done</Text>
    </>
  );
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

it('scrolls to its step, ends where the tile leads, and leaves the screen as it was', () => {
  // The target's lower end is 100 below the window's.
  jest
    .spyOn(View.prototype, 'measure')
    .mockImplementation((tell) => tell(0, 0, 400, 200.4, 0, 700));
  const scrollTo = jest.fn();
  render(
    <OnboardingProvider
      stepsData={{ id: 'redeem', steps: [{ target_id: 'list' }] }}
      containerMetrics={{ pageY: 80 }}
      scrollViewRef={{ current: { scrollTo } }}
    >
      <OnboardingStep targetId="list" stepIndex="1">
        <List />
      </OnboardingStep>
      <Guide />
    </OnboardingProvider>,
  );
  expect(screen.queryByText('Done')).toBeNull();
  fireEvent(screen.getByText('Pressed: 0'), 'layout');
  press('Pressed: 0');
  press('Show me');
  expect(scrollTo).not.toHaveBeenCalled();
  press('Next');
  expect(scrollTo).toHaveBeenCalledWith({ y: 180, animated: true });

  press('Done');
  expect(router.navigate).toHaveBeenCalledWith('/rewards');
  expect(screen.queryByText('Done')).toBeNull();
  expect(screen.queryByText('Show me')).toBeNull();
  screen.getByText('Pressed: 1');
});
