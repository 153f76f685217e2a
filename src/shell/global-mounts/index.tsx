import { MaybeShowOnboardingContent } from '@/features/onboarding';
import type { ReactNode } from 'react';

import { AfterFirstScreen } from '../after-first-screen';

import { DialogStaticPage } from './dialog-static-page';
import { GenericMiscellaneous } from './generic-miscellaneous';
import { GlobalAppModals } from './global-app-modals';
import { PlatformSpecificMiscellaneous } from './platform-specific-miscellaneous';
import { Wrapper } from './wrapper';

/** Shown once, over whichever screen is open. */
export function RootOnlyGlobalAppModals() {
  return <MaybeShowOnboardingContent />;
}

/** The screens, and beside them everything that belongs to no screen. */
export function GlobalMounts({ routes }: { routes: ReactNode }) {
  return (
    <Wrapper>
      {routes}
      <AfterFirstScreen>
        <GlobalAppModals />
        <RootOnlyGlobalAppModals />
        <PlatformSpecificMiscellaneous />
        <GenericMiscellaneous />
        <DialogStaticPage />
      </AfterFirstScreen>
    </Wrapper>
  );
}
