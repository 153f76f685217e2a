export { HowItWorks as default } from '@/pages/loyalty/rewards/how-it-works';
