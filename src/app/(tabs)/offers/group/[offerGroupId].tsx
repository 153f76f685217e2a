export { OfferGroupDetails as default } from '@/pages/loyalty/offers/group';
