export { Rewards as default } from '@/pages/loyalty/rewards';
