export { ClaimPointsSurveyPage as default } from '@/pages/loyalty/claim-points/survey';
