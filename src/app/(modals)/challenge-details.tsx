export { ChallengeDetailsPage as default } from '@/pages/loyalty/challenges/details-page';
