import DrawerPage from '@/components/drawer-page';
import { Text } from '@/ruv/components/text';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

/** Stands in place of each of the partner's pages while the partnership is switched off. */
export function useMarquellDisabledPage() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_INTEGRATION);
  if (isEnabled) return undefined;
  return (
    <DrawerPage headerText="Marquell+ Not Available" dismissType="close">
      <Text>
        We&apos;re sorry, the Marquell+ link isn&apos;t currently available. Please try again later.
      </Text>
    </DrawerPage>
  );
}
