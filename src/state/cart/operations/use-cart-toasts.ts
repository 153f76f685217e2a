import { toaster } from '@/state/ui/toaster';
import type { ImageReference } from '@/remote/build-image-url';
import { useFormatMessage } from '@/state/intl/format-message';
import { getStaticPathname } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

interface Named {
  name: string;
  image?: ImageReference | null;
}

const isInMenu = () => getStaticPathname().startsWith(routes.menu);

/** What the guest hears of a line that comes, changes or doesn't make it into the cart. */
export function useCartToasts() {
  const formatMessage = useFormatMessage();
  const textOf = (
    id: 'addToCartSuccess' | 'updateCartSuccess' | 'addToCartError' | 'addToCartDelayed',
    { name }: Named,
  ) => formatMessage({ id }, { itemName: name });

  /** In the menu with its picture; in the cart the line itself is in sight. */
  const show = (text: string, { image }: Named, withPicture = isInMenu()) =>
    withPicture ? toaster.addToCartToast(text, image) : toaster.positive(text);

  return {
    tellAdded: (line: Named, withPicture?: boolean) =>
      show(textOf('addToCartSuccess', line), line, withPicture),
    tellUpdated: (line: Named) => show(textOf('updateCartSuccess', line), line),
    /** The gateway doesn't know it, or the restaurant doesn't sell it. */
    tellRefused: (line: Named) => toaster.negative(textOf('addToCartError', line)),
    /** It waits, and is asked for again when the cart is opened. */
    tellDelayed: (line: Named) => toaster.negative(textOf('addToCartDelayed', line)),
  };
}
