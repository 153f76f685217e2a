import type { Ref } from 'react';
import type { TextInput } from 'react-native';

import type { OrderFragment } from '@/generated/graphql-gateway';
import type { ServiceMode } from '@/state/service-mode/modes';

interface Props {
  serverOrder: OrderFragment | null | undefined;
  serviceMode: ServiceMode | null;
  isOrderTimedFire: boolean;
  setAreDeliveryDetailsValid?: (areValid: boolean) => void;
  phoneNumberInputRef?: Ref<TextInput>;
  deliveryDetailsErrors?: { phoneNumber?: string };
}

/** How the guest gets the order. */
export function Details(_props: Props) {
  return null;
}
