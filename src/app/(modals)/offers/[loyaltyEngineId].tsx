import { OffersDetail } from '@/pages/loyalty/offers/offer-detail';
import { withStoreRequired } from '@/components/store/required';

export default withStoreRequired(OffersDetail, { heading: 'emptyOffersHeading', isModal: true });
