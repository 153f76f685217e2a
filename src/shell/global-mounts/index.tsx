import type { ReactNode } from 'react';

import { GenericMiscellaneous } from './generic-miscellaneous';
import { GlobalAppModals } from './global-app-modals';
import { DialogStaticPage, MaybeShowOnboardingContent } from './pending';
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
      <GlobalAppModals />
      <RootOnlyGlobalAppModals />
      <PlatformSpecificMiscellaneous />
      <GenericMiscellaneous />
      <DialogStaticPage />
    </Wrapper>
  );
}
