export { Checkout as default } from '@/pages/checkout';
