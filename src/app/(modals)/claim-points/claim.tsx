export { ClaimPointsRoot as default } from '@/pages/loyalty/claim-points/process';
