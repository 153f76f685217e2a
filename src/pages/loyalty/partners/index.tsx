import DrawerPage from '@/components/drawer-page';
import { useFormatMessage } from '@/state/intl/format-message';

import { MarquellOffer } from './marquell-offer';
import { QelboCard } from './qelbo-card';

export function Partnerships() {
  const formatMessage = useFormatMessage();
  return (
    <DrawerPage headerText={formatMessage({ id: 'partnerOffers' })}>
      <MarquellOffer />
      <QelboCard />
    </DrawerPage>
  );
}
