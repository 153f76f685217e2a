import { useEffect, useEffectEvent } from 'react';

import { useUserPhoneFromBrazeQuery } from '@/generated/graphql-gateway';
import { useForm } from '@/utils/form';
import { useRoute } from '@/utils/routing/use-route';

/** The marketing service's id of the guest, in the links that it sends. */
export const BRAZE_ID_PARAM = 'bId';

/** The number that the marketing service knows of the guest whom its link has brought. */
export function usePhoneFromBrazeId(): string {
  const brazeId = useRoute().params[BRAZE_ID_PARAM] ?? '';
  const { data } = useUserPhoneFromBrazeQuery({ variables: { brazeId }, skip: !brazeId });
  return data?.userPhoneFromBraze?.phone ?? '';
}

/** Fills that number in; the guest still has to save it. */
export function CompletePhoneFromBrazeId() {
  const phone = usePhoneFromBrazeId();
  const { setFieldValue } = useForm();
  const fillIn = useEffectEvent(() => setFieldValue('phoneNumber', phone));
  useEffect(() => {
    if (phone) fillIn();
  }, [phone]);
  return null;
}
