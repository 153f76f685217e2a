import { renderHook } from '@testing-library/react-native';

import { useBrazeContext } from '@/state/braze';
import { onboardingIsLikelyCompleteDeferred } from '@/utils/splash-screen';

import { useOnboarding } from './use-onboarding';

const mockDocument = {
  _id: 'new-guests',
  channel: 'android',
  triggerRule: 'firstAppLoadNewUser',
  screens: [{ _id: 'welcome' }],
};
jest.mock('@/generated/sanity-graphql', () => ({
  useFeatureOnboardingQuery: () => ({ data: { allFeatureOnboardings: [mockDocument] } }),
}));
jest.mock('@/state/att-permission', () => ({ useAttPermission: () => ({}) }));
jest.mock('@/state/braze', () => ({ useBrazeContext: jest.fn() }));
jest.mock('@/state/geolocation', () => ({ useGeolocation: () => ({}) }));
jest.mock('@/state/os-prompts', () => ({ checkForOSPrompts: jest.fn() }));
jest.mock('@/state/push-permission', () => ({ usePushPermission: () => ({}) }));

it('gives way to a message of the marketing service, and keeps nobody waiting then', () => {
  const resolve = jest.spyOn(onboardingIsLikelyCompleteDeferred, 'resolve');
  const receive = (isInAppMessageOpen: boolean) =>
    jest.mocked(useBrazeContext).mockReturnValue({ isInAppMessageOpen } as never);
  receive(false);
  const { result, rerender } = renderHook(useOnboarding);
  expect(result.current.screen?._id).toBe('welcome');
  expect(resolve).not.toHaveBeenCalled();

  receive(true);
  rerender({});
  expect(result.current.screen).toBeUndefined();
  expect(resolve).toHaveBeenCalled();
});
