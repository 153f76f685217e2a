import { createContext, useContext, useState, type ReactNode } from 'react';

import { noop } from '@/utils/noop';

const LocationContext = createContext({
  signUpEmail: '',
  setSignUpEmail: noop as (email: string) => void,
});
export const useLocationContext = () => useContext(LocationContext);

/** Carries the e-mail address from the sign-in form to the sign-up form. */
export function LocationProvider({ children }: { children: ReactNode }) {
  const [signUpEmail, setSignUpEmail] = useState('');
  const value = { signUpEmail, setSignUpEmail };
  return <LocationContext.Provider value={value}>{children}</LocationContext.Provider>;
}
