import { BlankScreen } from '@/components/error-pages/blank-screen';
import { MissingAccount } from '@/components/error-pages/missing-account';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { useFeatureLoyaltyUiNotEnrolledQuery } from '@/generated/sanity-graphql';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useAuthContext } from '@/state/auth';

import { EmptyState } from './empty-state';

const variables = { featureLoyaltyUIId: 'feature-loyalty-ui-singleton' };

function useFeaturesLoyaltyNotEnrolled() {
  const isDesktop = useIsDesktopBreakpoint();
  const { data, loading, refetch } = useFeatureLoyaltyUiNotEnrolledQuery({ variables });
  const { notEnrolledState: wide, notEnrolledStateMobile: narrow } = data?.LoyaltyUI ?? {};
  return { data: isDesktop ? (wide ?? narrow) : (narrow ?? wide), loading, refetch };
}

/** For a guest who doesn't take part in the loyalty programme. */
export function LoyaltyNotEnrolled() {
  const { isAuthenticated, user } = useAuthContext();
  const { data, loading, refetch } = useFeaturesLoyaltyNotEnrolled();
  // A member whose account couldn't be loaded isn't told to sign up.
  if (isAuthenticated && !user) return <MissingAccount />;
  if (loading) return <LoadingIndicator />;
  if (data) return <EmptyState content={data} />;
  return (
    <BlankScreen
      context={{ reason: 'LoyaltyNotEnrolled no data after loading' }}
      onReload={() => refetch()}
    />
  );
}
