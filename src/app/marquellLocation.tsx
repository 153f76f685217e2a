export { MarquellLocationPage as default } from '@/pages/loyalty/partners/routes';
