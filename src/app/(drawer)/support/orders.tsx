export { SupportV2OrdersListPage as default } from '@/pages/support/orders';
