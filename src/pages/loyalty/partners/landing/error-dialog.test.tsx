import { screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import { logEvent } from '@/state/amplitude/log-event';
import { noop } from '@/utils/noop';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { EligibilityErrorModal } from './error-dialog';
import { MarquellEligibilityErrors } from './rules';

jest.mock('@/state/amplitude/log-event', () => ({ logEvent: jest.fn() }));

it('names the account that is linked already to the guest, not to analytics', async () => {
  nativeSplashScreenHiddenDeferred.resolve();
  const show = () => (
    <EligibilityErrorModal
      errorCode={MarquellEligibilityErrors.PARTNER_USER_ALREADY_LINKED}
      user={{} as never}
      eligibility={{ linkedAccountEmail: 'ann@mail.example' } as never}
      onTryAgain={noop}
      onDismiss={noop}
    />
  );
  const { rerender } = renderInApp(show());
  await screen.findByText(/ann@mail\.example/);
  rerender(show());
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(jest.mocked(logEvent).mock.calls)).not.toContain('ann@');
});
