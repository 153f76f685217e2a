import { fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';

import { openUrl } from '@/platform/open-url';
import { hapticImpact, HapticsImpactStyle } from '@/utils/haptics';

import '../themes/theme';
import { uiBridge } from '../ui-bridge';

import { ActionButton, type ActionButtonProps } from './action-button';
import { ActionLink } from './action-link';
import { LinkBase, type LinkBaseProps } from './link-base';

jest.mock('@/utils/haptics', () => ({
  ...jest.requireActual('@/utils/haptics'),
  hapticImpact: jest.fn(),
}));
jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(() => Promise.resolve()) }));
jest.mock('@/utils/performance/use-trace-loading', () => ({ useTraceLoading: jest.fn() }));

const done: string[] = [];
const note = (what: string) => () => void done.push(what);
const preventDefault = note('cancel');

beforeEach(() => {
  done.length = 0;
  jest.clearAllMocks();
  jest.spyOn(uiBridge, 'logEvent').mockImplementation(note('event'));
  jest.spyOn(uiBridge, 'logButtonClick').mockImplementation(note('click'));
  jest.spyOn(uiBridge, 'checkForOSPrompts').mockImplementation(note('prompt'));
  jest.mocked(hapticImpact).mockImplementation(note('tick') as never);
  jest.mocked(router.navigate).mockImplementation(note('navigate'));
});

const press = (testID = 'button') =>
  fireEvent.press(screen.getByTestId(testID), { preventDefault });

test('a press is logged, felt, called back and then leads somewhere', () => {
  render(
    <ActionButton
      testID="button"
      eventName="Click"
      eventAttributes={{ component: 'mine', position: 2 }}
      hapticFeedbackStyle={HapticsImpactStyle.Light}
      onPress={note('callback')}
      to="/account"
      linkPath="/offers"
    >
      <Text>See offers</Text>
    </ActionButton>,
  );
  press();
  expect(done).toEqual(['click', 'tick', 'callback', 'navigate']);
  expect(uiBridge.logButtonClick).toHaveBeenCalledWith(
    { attributes: { position: 2, component: 'button', Name: 'See offers', name: 'See offers' } },
    { logDuplicateClickEvent: true },
  );
  expect(router.navigate).toHaveBeenCalledWith('/offers');
});

test.each<[string, ActionButtonProps, string[]]>([
  ['loading', { isLoading: true }, []],
  ['disabled', { disabled: true }, []],
  ['disabled, but to be heard', { disabled: true, perceptible: true }, ['cancel', 'why']],
  ['with an event of its own', { eventName: 'Offer Opened' }, ['event', 'callback']],
  ['without analytics', { skipLogEvent: true }, ['callback']],
])('a button that is %s', (_name, props, expected) => {
  render(
    <ActionButton
      testID="button"
      onPress={note('callback')}
      onNonVisualPress={note('why')}
      {...props}
    >
      Order
    </ActionButton>,
  );
  press();
  expect(done).toEqual(expected);
  expect(screen.getByTestId('button').props.focusable).toBe(
    !props.isLoading && expected.length > 0,
  );
});

test('a press counts when its logging fails', () => {
  jest.spyOn(uiBridge, 'logButtonClick').mockImplementation(() => {
    throw new Error('offline');
  });
  render(<ActionButton testID="button" onPress={note('callback')} />);
  press();
  expect(done).toEqual(['callback']);
});

test('an action link navigates before it calls back, or asks the system', () => {
  render(
    <>
      <ActionLink testID="page" to="/menu" onPress={note('callback')} />
      <ActionLink testID="prompt" to="/OS/push" onPress={note('callback')} />
    </>,
  );
  press('page');
  press('prompt');
  expect(done).toEqual(['click', 'navigate', 'callback', 'click', 'prompt', 'callback']);
});

test.each<[string, LinkBaseProps, unknown, unknown]>([
  ['within the app', { to: '/menu' }, router.navigate, '/menu'],
  [
    'in place of the screen, with parameters',
    { to: '/menu', replace: true, state: { from: 'cart' } },
    router.replace,
    { pathname: '/menu', params: { from: 'cart' } },
  ],
  ['out of the app', { to: 'https://velkaro.example' }, openUrl, 'https://velkaro.example'],
  ['to its path first', { to: '/menu', linkPath: '/deals' }, router.navigate, '/deals'],
])('a link leads %s', (_name, props, opener, target) => {
  render(
    <LinkBase testID="button" {...props}>
      Go
    </LinkBase>,
  );
  press();
  expect(opener).toHaveBeenCalledWith(target);
});

test('a disabled link does nothing at all', () => {
  render(<LinkBase testID="button" to="/menu" isDisabled onPress={note('callback')} />);
  press();
  expect(done).toEqual([]);
});
