import type { ReactNode } from 'react';

import type { LinkBaseProps } from '@/ruv/components/link-base';
import { useUIContext } from '@/state/ui';

import { TermsLink } from '../opt-in-labels';

/** Shows a page over the sheet, which stays open with what was typed. */
export function PageLink({
  page,
  variant,
  children,
}: {
  page: string;
  variant?: LinkBaseProps['variant'];
  children: ReactNode;
}) {
  const { setDialogStaticPageState } = useUIContext();
  return (
    <TermsLink
      {...(variant && { variant })}
      onPress={() => setDialogStaticPageState({ isOpen: true, page })}
    >
      {children}
    </TermsLink>
  );
}
