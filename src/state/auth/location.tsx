/*
 * Keeps one text in React state and shares it with its setter, so both forms must render beneath
 * the same provider. It starts empty and is lost when the provider unmounts.
 */
import { useState, type ReactNode } from 'react';

import { createStrictContext } from '@/utils/create-strict-context';

interface LocationContextValue {
  signUpEmail: string;
  setSignUpEmail: (email: string) => void;
}

export const [LocationContext, useLocationContext] =
  createStrictContext<LocationContextValue>('LocationContext');

/** Carries the e-mail address from the sign-in form to the sign-up form. */
export function LocationProvider({ children }: { children: ReactNode }) {
  const [signUpEmail, setSignUpEmail] = useState('');
  const value = { signUpEmail, setSignUpEmail };
  return <LocationContext.Provider value={value}>{children}</LocationContext.Provider>;
}
