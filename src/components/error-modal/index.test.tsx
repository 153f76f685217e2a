import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import { useEffect } from 'react';

import { toaster } from '@/components/toaster';
import { isGuestKnown } from '@/remote/auth/cognito/session';
import { REQUEST_CANCELLED_KEY } from '@/remote/graphql/links/cancel-request';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { logger } from '@/utils/logger';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { useErrorModal, type ErrorDialogData, type ErrorModalOptions } from '.';

jest.mock('@/remote/auth/cognito/session', () => ({ isGuestKnown: jest.fn() }));

const askForSignInAgain = jest.fn();
const opener = { open: (_data?: ErrorDialogData): void => undefined };
function Screen({ handOut, ...options }: ErrorModalOptions & { handOut: typeof opener }) {
  const [ErrorDialog, openErrorDialog] = useErrorModal(options);
  useEffect(() => void Object.assign(handOut, { open: openErrorDialog }));
  return <ErrorDialog />;
}
const show = (options: ErrorModalOptions = {}) =>
  renderInApp(
    <RuvProvider theme={theme}>
      <Screen {...options} handOut={opener} />
    </RuvProvider>,
    { auth: { askForSignInAgain } },
  );
const openWith = (data?: ErrorDialogData) => act(() => opener.open(data));
const press = (name: string) => fireEvent.press(screen.getByTestId(`error-dialog-${name}-btn`));

const log = jest.spyOn(logger, 'error');
beforeEach(() => {
  log.mockClear();
  askForSignInAgain.mockClear();
});

it('has words of its own when the screen gives none, and then nothing to log', () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  show({ onConfirm, onCancel });
  expect(screen.toJSON()).toBeNull();
  openWith();
  screen.getByText('Something went wrong', { exact: false, includeHiddenElements: true });
  expect(log).not.toHaveBeenCalled();

  press('confirm');
  expect(onConfirm).toHaveBeenCalledWith(undefined);
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('error-dialog-confirm-btn')).toBeNull();
});

it('shows a failure in the screen’s words and logs it once, under its codes', () => {
  show({ modalAppearanceEventMessage: 'Error: Payment' });
  const error = new CombinedGraphQLErrors({
    errors: [{ message: 'Declined', extensions: { code: 'PAYMENTS_ERROR' } }, { message: 'Other' }],
  });
  openWith({ error, title: 'Card declined', message: 'Try another card' });
  screen.getByText('Card declined', { includeHiddenElements: true });
  screen.getByText('Try another card');
  expect(log).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith({
    error: { PAYMENTS_ERROR_0: error.errors[0], GQL_ERROR_1: error.errors[1] },
    message: 'Error: Payment',
    modalHeader: 'Error: Payment',
    modalMessage: 'Try another card',
    isErrorModal: true,
  });
});

it('asks with two buttons only when both have a label and a task', () => {
  const onConfirm = jest.fn();
  const onDismiss = jest.fn();
  const labels = { confirmationText: 'Retry', dismissText: 'Not now' };
  show();
  openWith({ ...labels, onConfirm });
  expect(screen.queryByText('Retry')).toBeNull();
  screen.getByText('Not now');

  openWith({ ...labels, onConfirm, onDismiss });
  press('confirm');
  press('dismiss');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('tells of a change that failed after its screen was closed', () => {
  const tell = jest.spyOn(toaster, 'negative').mockImplementation(() => '');
  const { unmount } = show({ isToldAfterClosing: true });
  unmount();
  openWith({ message: 'Card not saved' });
  expect(tell.mock.calls).toEqual([['Card not saved']]);
});

it.each([
  ['has ended', false, 1],
  ['can’t be renewed just now', true, 0],
])('blames no entry that was never sent, since the session %s', (_why, isKnown, times) => {
  jest.mocked(isGuestKnown).mockReturnValue(isKnown);
  show();
  const unsent = new GraphQLError('Cancelled', { extensions: { [REQUEST_CANCELLED_KEY]: true } });
  const error = new CombinedGraphQLErrors({ errors: [unsent] });
  openWith({ error, message: 'Check the number' });
  expect(askForSignInAgain).toHaveBeenCalledTimes(times);
  expect(screen.queryByText('Check the number')).toBeNull();
  expect(Boolean(screen.queryByText(/^We couldn't process your request/))).toBe(isKnown);
});
