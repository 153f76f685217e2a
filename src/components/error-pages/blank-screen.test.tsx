import { act, fireEvent, screen } from '@testing-library/react-native';

import { crashReporter } from '@/platform/crash-reporter';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { BlankScreen } from './blank-screen';

it('ends the app only once a new try has failed, however often the guest presses', async () => {
  const crash = jest.spyOn(crashReporter, 'crash').mockImplementation(() => {});
  let fail = () => {};
  const onReload = jest.fn(() => new Promise((_resolve, reject) => void (fail = reject)));
  renderInApp(
    <RuvProvider theme={theme}>
      <BlankScreen onReload={onReload} />
    </RuvProvider>,
  );
  const press = () => act(async () => void fireEvent.press(screen.getByRole('button')));
  await press();
  await press();
  expect(onReload).toHaveBeenCalledTimes(1);
  expect(crash).not.toHaveBeenCalled();

  await act(async () => fail());
  await press();
  expect(crash).toHaveBeenCalledTimes(1);
});
