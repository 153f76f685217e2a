import { withStoreRequired } from '@/components/store/required';
import { onDemand } from '@/shell/on-demand';

const OffersDetail = onDemand(
  async () => (await import('@/pages/loyalty/offers/offer-detail')).OffersDetail,
);

export default withStoreRequired(OffersDetail, { heading: 'emptyOffersHeading', isModal: true });
