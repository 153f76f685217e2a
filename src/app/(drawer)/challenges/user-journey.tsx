export { ChallengeUserJourney as default } from '@/pages/loyalty/profile/journey/page';
