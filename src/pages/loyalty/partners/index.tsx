import DrawerPage from '@/components/drawer-page';
import { Box } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { MarquellOffer } from './marquell-offer';
import { QelboCard } from './qelbo-card';

export function Partnerships() {
  const formatMessage = useFormatMessage();
  return (
    <DrawerPage headerText={formatMessage({ id: 'partnerOffers' })}>
      <Box pt="$2">
        <MarquellOffer />
        <QelboCard />
      </Box>
    </DrawerPage>
  );
}
