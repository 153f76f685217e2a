import { DialogStaticPage as Dialog } from '@/pages/static-page/dialog';
import { useUIContext } from '@/state/ui';

/** The dialog with a page to read, from the first time that a guest asks for one. */
export function DialogStaticPage() {
  const { page } = useUIContext().dialogStaticPageState;
  return page ? <Dialog /> : null;
}
