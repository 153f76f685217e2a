export { SupportV2CategoriesPage as default } from '@/pages/support/categories';
