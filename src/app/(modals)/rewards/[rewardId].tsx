export { RewardDetail as default } from '@/pages/loyalty/rewards/reward-detail';
