export { AccountOrderDetail as default } from '@/pages/orders/receipt';
