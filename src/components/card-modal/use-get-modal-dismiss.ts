import { useIsMounted } from '@/utils/hooks/use-is-mounted';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

/**
 * Closes the modal route that asks for it, and no other: a guest may have left it while it was
 * saving something.
 */
export function useGetModalDismiss(): () => void {
  const isMounted = useIsMounted();
  return useStableCallback(() => {
    if (isMounted.current) goBackOrHome();
  });
}
