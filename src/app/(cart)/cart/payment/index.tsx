export { CartPaymentPage as default } from '@/pages/checkout/older';
