export { CartPaymentPage as default } from '@/pages/cart/payment';
