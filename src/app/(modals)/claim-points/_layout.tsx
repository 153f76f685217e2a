export { ClaimPointsLayout as default } from '@/pages/loyalty/claim-points/provider';
