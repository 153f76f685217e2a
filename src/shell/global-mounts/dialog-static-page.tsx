import { useUIContext } from '@/state/ui';

import { onDemand } from '../on-demand';

const Dialog = onDemand(async () => (await import('@/pages/static-page/dialog')).DialogStaticPage);

/** The dialog with a page to read, from the first time that a guest asks for one. */
export function DialogStaticPage() {
  const { page } = useUIContext().dialogStaticPageState;
  return page ? <Dialog /> : null;
}
