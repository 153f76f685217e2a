export { StoreConfirmation as default } from '@/pages/cart/payment/store-confirmation';
