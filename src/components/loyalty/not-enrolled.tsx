import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { useFeatureLoyaltyUiNotEnrolledQuery } from '@/generated/sanity-graphql';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';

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
  const { data, loading, refetch } = useFeaturesLoyaltyNotEnrolled();
  if (loading) return <LoadingIndicator />;
  if (data) return <EmptyState content={data} />;
  return (
    <BlankScreen
      context={{ reason: 'LoyaltyNotEnrolled no data after loading' }}
      onReload={() => void refetch()}
    />
  );
}
