export { ActivateChallenge as default } from '@/pages/loyalty/rewards/activate-challenge';
