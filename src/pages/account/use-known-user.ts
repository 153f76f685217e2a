import { useState } from 'react';

import { useAuthContext, type User } from '@/state/auth';

/** The guest of an account page, also while they sign in again and the session has nobody. */
export function useKnownUser(): User | null {
  const { user } = useAuthContext();
  const [known, setKnown] = useState(user);
  if (user && user !== known) setKnown(user);
  return user ?? known;
}
