export { MarquellRedirectPage as default } from '@/pages/loyalty/partners/routes';
