export { MenuObject as default } from '@/pages/product/route';
