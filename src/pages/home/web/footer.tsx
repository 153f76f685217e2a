import { useState } from 'react';

import { Center } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

export const FooterWrapper = Center.withConfig({ bg: '__legacyToken.background-footer', p: '$4' });
export const FooterText = Text.withConfig({ color: 'white', size: 'xs', textAlign: 'center' });

/** Ends the brand's web page: whose it is. */
export function Footer() {
  const formatMessage = useFormatMessage();
  const [year] = useState(() => String(new Date().getFullYear()));
  const owner = formatMessage({ id: 'trademarkAndCopyright' }, { year });
  return (
    <FooterWrapper>
      <FooterText accessible>{`${owner} ${formatMessage({ id: 'allRightsReserved' })}`}</FooterText>
    </FooterWrapper>
  );
}
