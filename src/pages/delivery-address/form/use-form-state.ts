import { useState } from 'react';

import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';

/** What the form writes and the page around it reads. */
export function useFormState() {
  const [addressComponents, setAddressComponents] = useState<DeliveryAddressInput | null>(null);
  /** What is wrong with the address line. */
  const [message, setMessage] = useState('');
  const [alias, setAlias] = useState('');
  const [shouldSaveInfoChecked, setShouldSaveInfoChecked] = useState(false);
  /** The guest wanted to leave with unsaved changes: the form asks what to do with them. */
  const [interceptedClose, setInterceptedClose] = useState(false);
  return {
    addressComponents,
    setAddressComponents,
    message,
    setMessage,
    alias,
    setAlias,
    shouldSaveInfoChecked,
    setShouldSaveInfoChecked,
    interceptedClose,
    setInterceptedClose,
  };
}

export type FormState = ReturnType<typeof useFormState>;
