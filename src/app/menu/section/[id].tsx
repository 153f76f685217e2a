export { MenuSectionPageById as default } from '@/pages/menu/section';
