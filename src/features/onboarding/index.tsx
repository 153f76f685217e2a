import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useUIContext } from '@/state/ui';
import { routes } from '@/utils/routing/routes';
import { onboardingIsLikelyCompleteDeferred } from '@/utils/splash-screen';

import { OnboardingScreensModal } from './onboarding-screens-modal';

/** The onboarding, unless something else comes first. */
export function MaybeShowOnboardingContent() {
  const pathname = usePathname();
  const { isUpdateModalOpen } = useUIContext();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_FEATURE_ONBOARDING);
  useEffect(() => {
    if (!isEnabled) onboardingIsLikelyCompleteDeferred.resolve();
  }, [isEnabled]);
  if (!isEnabled || isUpdateModalOpen || pathname.includes(routes.marquell)) return null;
  return <OnboardingScreensModal />;
}
