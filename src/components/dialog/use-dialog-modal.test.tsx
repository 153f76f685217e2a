import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import '@/ruv/themes/theme';
import { logEvent } from '@/state/amplitude/log-event';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { Dialog } from '.';
import { useDialogModal, type DialogModalOptions } from './use-dialog-modal';

jest.mock('@/state/amplitude/log-event', () => ({ logEvent: jest.fn() }));

const DATA = ['burger', { title: 'Closed', message: 'Come back at ten.' }];

function Screen(options: DialogModalOptions<unknown>) {
  const [DialogModal, open, pending] = useDialogModal(options);
  return (
    <>
      {DATA.map((data, at) => (
        <Text key={at} testID={`open-${at}`} onPress={() => open(data)} />
      ))}
      <DialogModal heading={pending ? 'Sure?' : 'Nothing asked'} body="This empties your cart." />
    </>
  );
}
const openWith = (at: number) =>
  act(async () => void fireEvent.press(screen.getByTestId(`open-${at}`)));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

test('a dialog waits for the splash, tells its appearance once and hands its data back', async () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  render(
    <Screen showCancel modalAppearanceEventMessage="Empty cart" {...{ onConfirm, onCancel }} />,
  );
  await openWith(0);
  expect(screen.queryByText('Sure?')).toBeNull();
  await act(async () => nativeSplashScreenHiddenDeferred.resolve());
  screen.getByText('Sure?', { includeHiddenElements: true });
  // A browser takes no heading within a heading.
  expect(screen.getAllByRole('heading', { includeHiddenElements: true })).toHaveLength(1);
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(jest.mocked(logEvent).mock.lastCall?.[2]).toMatchObject({
    Message: 'Empty cart',
    ModalHeader: 'Sure?',
    ModalMessage: 'This empties your cart.',
  });

  press('dialog-cancel-btn');
  expect(onCancel).toHaveBeenCalledWith('burger');
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('dialog-confirm-btn')).toBeNull();
  await openWith(1);
  screen.getByText('Come back at ten.');
  press('dialog-confirm-btn');
  expect(onConfirm).toHaveBeenCalledWith(DATA[1]);
  expect(screen.queryByTestId('dialog-confirm-btn')).toBeNull();
});

test('a condition that is not met leaves the body and the button', () => {
  render(
    <Dialog showDialog body="Sold out." actions={false} confirmButtonLabel="OK">
      {false}
    </Dialog>,
  );
  screen.getByText('Sold out.');
  expect(screen.getByTestId('dialog-confirm-btn')).toBeEnabled();
});

test('a dialog that may not close answers and stays', async () => {
  nativeSplashScreenHiddenDeferred.resolve();
  const onConfirm = jest.fn();
  render(<Screen allowClose={false} onConfirm={onConfirm} />);
  await openWith(1);
  press('dialog-confirm-btn');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  screen.getByText('This empties your cart.');
});
