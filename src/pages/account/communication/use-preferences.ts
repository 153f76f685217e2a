import { useEffect, useState } from 'react';

import { toaster } from '@/components/toaster';
import {
  useSyncUserCommunicationPreferencesMutation,
  useUpdateUserCommunicationPreferencesMutation,
} from '@/generated/graphql-gateway';
import { CommunicationPreferenceType } from '@/generated/graphql-gateway/enums';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { forgetRequestedStatus, REQUESTED_STATUS, storeRequestedStatus } from './requested-status';

const { MARKETINGEMAIL, MARKETINGPUSH, MARKETINGSMS } = CommunicationPreferenceType;

export type Preferences = Record<CommunicationPreferenceType, boolean>;
type Answer = { [Channel in CommunicationPreferenceType]?: boolean | null };

/** What the guest asked for lately wins: the marketing service takes its time to follow. */
export function readPreferences(synced: Answer): Preferences {
  const read = (channel: CommunicationPreferenceType) =>
    WebLocalStorage.getItemWithExp<boolean>(REQUESTED_STATUS[channel].key) ??
    synced[channel] ??
    false;
  return {
    [MARKETINGEMAIL]: read(MARKETINGEMAIL),
    [MARKETINGPUSH]: read(MARKETINGPUSH),
    [MARKETINGSMS]: read(MARKETINGSMS),
  };
}

/** Through which channels the guest wants to hear from the brand. Undefined until it is known. */
export function usePreferences() {
  const formatMessage = useFormatMessage();
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const [preferences, setPreferences] = useState<Preferences>();
  const [sync, { loading, error }] = useSyncUserCommunicationPreferencesMutation();
  const [update] = useUpdateUserCommunicationPreferencesMutation();

  const load = useStableCallback(async () => {
    try {
      const { data } = await sync();
      setPreferences(readPreferences(data?.syncUserCommunicationPreferences ?? {}));
    } catch (cause) {
      logger.error({ error: cause, message: 'Failed to load the communication preferences' });
    }
  });
  useEffect(() => void load(), [load]);

  const show = (channel: CommunicationPreferenceType, isOn: boolean) =>
    setPreferences((before) => before && { ...before, [channel]: isOn });

  /** A failure leaves the switch as the guest has set it; the next visit shows what holds. */
  const changeSubscriptionStatus = useStableCallback(
    async (channel: CommunicationPreferenceType, newStatus: boolean) => {
      try {
        const input = { communicationPreferenceType: channel, newStatus };
        const { data } = await update({ variables: { input } });
        const answer = data?.updateUserCommunicationPreferences;
        if (!answer) throw new Error('The update gave no result');
        show(channel, answer[channel] ?? false);
        storeRequestedStatus(channel, newStatus);
        // The profile's challenge gives points for it.
        void refetchLoyaltyUser();
      } catch (cause) {
        const message = `Failed to update ${channel} subscription status`;
        logger.error({ error: cause, message });
        // An earlier request would hide a change whose answer was lost.
        forgetRequestedStatus(channel);
        toaster.negative(formatMessage({ id: 'smsSubscriptionUpdateError' }));
        return;
      }
      if (channel === MARKETINGSMS && newStatus) {
        toaster.positive(formatMessage({ id: 'smsSubscriptionConfirmation' }));
      }
    },
  );

  return {
    preferences,
    hasFailed: Boolean(error) && !loading,
    load,
    show,
    changeSubscriptionStatus,
  };
}
