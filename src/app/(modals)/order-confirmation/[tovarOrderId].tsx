export { OrderConfirmation as default } from '@/pages/orders/confirmation';
