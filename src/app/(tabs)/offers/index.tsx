export { OffersScreen as default } from '@/pages/loyalty/offers';
