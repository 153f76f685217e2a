import type { ReactNode } from 'react';

import { CardModalHeader } from '@/components/card-modal';
import { ServiceModeBar } from '@/components/service-mode-bar';
import { useFormatMessage } from '@/state/intl/format-message';

import { HeaderPoints } from './header-points';

/** Stays above the cart: what this is, the guest's points, and where the order will be had. */
export function CartHeader({ right = <HeaderPoints /> }: { right?: ReactNode }) {
  const formatMessage = useFormatMessage();
  return (
    <>
      <CardModalHeader
        headerText={formatMessage({ id: 'yourOrder' })}
        dismissType="back"
        invertHeaderColor
        isFullScreen
        customHeaderRight={right}
      />
      <ServiceModeBar isInCart hideTopOrderStatusBar />
    </>
  );
}
