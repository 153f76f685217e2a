import { Icon, type IconVariant } from '@/ruv/components/icon';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getHeadingForServiceMode, type ServiceMode } from '@/state/service-mode/modes';

import { SectionTitle, SubHeading } from './sections';

/** Says how the guest gets the order. */
export function ServiceModeHeading({
  serviceMode,
}: {
  serviceMode: ServiceMode | null | undefined;
}) {
  const texts = getHeadingForServiceMode(
    useFormatMessage(),
    useFlag(LaunchDarklyFlag.ENABLE_FAST_LANE_DRIVE_THRU),
    useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE),
    serviceMode,
  );
  if (!texts) return null;
  return (
    <SubHeading>
      <Icon variant={texts.icon as IconVariant} size="$6" aria-hidden />
      <SectionTitle>{texts.heading}</SectionTitle>
    </SubHeading>
  );
}
