export { MarquellPlusPage as default } from '@/pages/loyalty/partners/routes';
