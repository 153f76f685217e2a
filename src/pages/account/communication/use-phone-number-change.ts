import { useState } from 'react';

import { toaster } from '@/components/toaster';
import { CommunicationPreferenceType } from '@/generated/graphql-gateway/enums';
import { useAuthContext, type UserDetails } from '@/state/auth';
import type { UserInfoValues } from '@/state/auth/use-current-user';
import { useFormatMessage } from '@/state/intl/format-message';
import { sanitizePhoneNumber } from '@/utils/form-validation/phone-number';

import type { usePreferences } from './use-preferences';

type Change = Pick<ReturnType<typeof usePreferences>, 'changeSubscriptionStatus'>;

/** Moves the account to another phone number, once the guest has signed in again. */
export function usePhoneNumberChange({ changeSubscriptionStatus }: Change) {
  const formatMessage = useFormatMessage();
  const { reAuthenticate, endReAuthentication, updateUserInfo } = useAuthContext();
  const [isUpdating, setIsUpdating] = useState(false);

  const save = async (details: UserDetails, phoneNumber: string) => {
    const isoCountryCode = details.isoCountryCode ?? 'USA';
    await updateUserInfo(
      {
        ...(details as UserInfoValues),
        adsPersonalizationOptOut: details.adsPersonalizationOptOut ?? false,
        agreesToTermsOfService: true,
        isoCountryCode,
        phoneNumber: await sanitizePhoneNumber(phoneNumber, isoCountryCode),
      },
      { shouldThrowException: true },
    );
    // Nobody has agreed to messages to the new number yet.
    await changeSubscriptionStatus(CommunicationPreferenceType.MARKETINGSMS, false);
  };

  const updatePhoneNumber = async (details: UserDetails, phoneNumber: string): Promise<boolean> => {
    if ((await reAuthenticate(details.email ?? '')) === 'closed') {
      endReAuthentication();
      toaster.negative(formatMessage({ id: 'authError' }));
      return false;
    }
    setIsUpdating(true);
    try {
      await save(details, phoneNumber);
      toaster.positive(formatMessage({ id: 'successfullyUpdatedUserAccountInfo' }));
      return true;
    } catch {
      // The session has told the guest.
      return false;
    } finally {
      setIsUpdating(false);
    }
  };

  return { isUpdating, updatePhoneNumber };
}
