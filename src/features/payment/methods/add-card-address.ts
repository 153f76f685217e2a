import { usePathname } from 'expo-router';

import { routes } from '@/utils/routing/routes';

/** The page where a card is entered: a new one, or one in place of another. */
export function useAddCardAddress(): (options?: {
  accountToDelete?: string;
  /** The card is to load the gift card. */
  isReloadMethod?: boolean;
}) => string {
  const path = usePathname();
  const isInCart = path.startsWith(routes.cart) || path.startsWith(routes.cartCheckout);
  return ({ accountToDelete, isReloadMethod } = {}) => {
    const query = new URLSearchParams({
      ...(accountToDelete ? { accountToDelete } : undefined),
      ...(isReloadMethod ? { isReloadMethod: 'true' } : undefined),
      isInCart: String(isInCart),
    });
    return `${routes.addCard}?${query.toString()}`;
  };
}
