import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { act, screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import { IdentityError } from '@/platform/identity';
import { storeOtpCredentials } from '@/state/auth/pending-otp';
import { noop } from '@/utils/noop';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { ConfirmOtp } from './confirm-otp';

let mockSubmit = (_code: string) => {};
jest.mock('./otp-form', () => ({
  OtpForm({ onSubmit, errorMessage }: { onSubmit: typeof mockSubmit; errorMessage: string }) {
    mockSubmit = onSubmit;
    return errorMessage;
  },
}));
jest.mock('./use-otp-requests', () => ({ useOtpRequests: () => ({ clearError: jest.fn() }) }));

const WRONG = 'That code is wrong or has expired.';
const OUTAGE = "Looks like we're experiencing issues. Please try again in a moment.";
const refusal = { message: 'Refused', extensions: { statusCode: 401 } };
const response = new Response('', { status: 503 });

it.each([
  ['the gateway refuses it', new CombinedGraphQLErrors({ errors: [refusal] }), WRONG],
  ['the gateway is down', new ServerError('Down', { response, bodyText: '' }), OUTAGE],
  ['the network is down', new TypeError('Network request failed'), OUTAGE],
  ['the identity service is down', new IdentityError('ServerError', 'Down'), OUTAGE],
])('tells a guest with a code what is the matter when %s', async (_when, error, message) => {
  storeOtpCredentials({ email: 'ann@velkaro.example', sessionId: 'mail' });
  const validateLoginOtp = () => Promise.reject(error);
  renderInApp(<ConfirmOtp />, {
    auth: { validateLoginOtp, setOtpAuthError: noop, setModalAuthState: noop },
  });
  await act(async () => mockSubmit('123456'));
  expect(screen.root).toHaveTextContent(message, { exact: false });
  expect(screen.queryByTestId('otp-send-new-form') !== null).toBe(message === WRONG);
});
