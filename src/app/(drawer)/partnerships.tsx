export { Partnerships as default } from '@/pages/loyalty/partners';
