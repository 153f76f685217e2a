import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { useAuthContext } from '@/state/auth';

import { BlankScreen } from './blank-screen';

/** In place of what a screen says of the signed-in guest's account, while nobody knows it. */
export function MissingAccount() {
  const { loading, askForUserAgain } = useAuthContext();
  if (loading) return <LoadingIndicator />;
  return (
    <BlankScreen context={{ reason: 'No account after loading' }} onReload={askForUserAgain} />
  );
}
