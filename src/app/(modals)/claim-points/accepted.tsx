export { ClaimPointsAcceptedPage as default } from '@/pages/loyalty/claim-points/accepted';
