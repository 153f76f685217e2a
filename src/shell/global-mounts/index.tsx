import { useDeferredValue, type ReactNode } from 'react';

import { DialogStaticPage } from './dialog-static-page';
import { GenericMiscellaneous } from './generic-miscellaneous';
import { GlobalAppModals } from './global-app-modals';
import { MaybeShowOnboardingContent } from './pending';
import { PlatformSpecificMiscellaneous } from './platform-specific-miscellaneous';
import { Wrapper } from './wrapper';

/** Shown once, over whichever screen is open. */
export function RootOnlyGlobalAppModals() {
  return <MaybeShowOnboardingContent />;
}

/** The screens, and beside them everything that belongs to no screen. */
export function GlobalMounts({ routes }: { routes: ReactNode }) {
  // The first screen doesn't wait for what isn't on it.
  const isScreenShown = useDeferredValue(true, false);
  return (
    <Wrapper>
      {routes}
      {isScreenShown ? (
        <>
          <GlobalAppModals />
          <RootOnlyGlobalAppModals />
          <PlatformSpecificMiscellaneous />
          <GenericMiscellaneous />
          <DialogStaticPage />
        </>
      ) : null}
    </Wrapper>
  );
}
