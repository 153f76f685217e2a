export { ClaimPointsHomePage as default } from '@/pages/loyalty/claim-points/home';
