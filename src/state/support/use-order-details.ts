import { useGetUserOrderQuery } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';

/** One order of the guest, as it stands now. */
export function useOrderDetails(id: string | null | undefined) {
  const { isAuthenticated } = useAuthContext();
  const { data, loading, error, refetch } = useGetUserOrderQuery({
    variables: { id: id ?? '' },
    fetchPolicy: 'no-cache',
    skip: !id || !isAuthenticated,
  });
  return { order: data?.order ?? undefined, loading, error, refetch };
}
