export { ExtrasCondimentsPage as default } from '@/pages/cart/extras';
