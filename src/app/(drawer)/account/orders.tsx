export { AccountOrdersPage as default } from '@/pages/orders/history';
