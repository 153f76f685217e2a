import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { SupportV2CategoriesPage } from './categories';
import { Pypestream } from './chat';

/** Where every call for help leads. */
export function SupportPage() {
  return useFlag(LaunchDarklyFlag.ENABLE_PYPESTREAM) ? <Pypestream /> : <SupportV2CategoriesPage />;
}
