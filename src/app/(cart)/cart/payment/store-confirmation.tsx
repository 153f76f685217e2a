export { StoreConfirmation as default } from '@/pages/checkout/older/store-confirmation';
