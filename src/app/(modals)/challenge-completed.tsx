export { ChallengeCompletedPage as default } from '@/pages/loyalty/challenges/completed-page';
