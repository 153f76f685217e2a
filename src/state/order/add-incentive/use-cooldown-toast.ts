import { differenceInMinutes } from 'date-fns/differenceInMinutes';

import { toaster } from '@/state/ui/toaster';
import { useFeatureEarningCalculationQuery } from '@/generated/sanity-graphql';
import { selectors, store } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';

/** Tells how long the next offer has to wait, unless the guest is waiting already. */
export function useShowOfferCooldownToast() {
  const formatMessage = useFormatMessage();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_COOLDOWN_TOAST_INFO);
  const { serviceMode } = useServiceModeContext();
  const { data } = useFeatureEarningCalculationQuery({
    variables: { id: 'earningCalculation' },
    skip: !isEnabled,
  });
  const period = data?.EarningCalculation?.offerRedemptionCooldownPeriod;

  return (): void => {
    if (!isEnabled || !serviceMode || !period) return;
    const user = selectors.loyalty.selectUser(store.getState());
    const end = user?.offerRedemptionAvailability?.availableAfter;
    if (end && differenceInMinutes(new Date(end), new Date()) > 0) return;
    toaster.neutral(formatMessage({ id: 'offersCooldownInfo' }, { period }));
  };
}
