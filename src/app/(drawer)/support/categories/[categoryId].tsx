export { SupportV2CategoryPage as default } from '@/pages/support/category';
