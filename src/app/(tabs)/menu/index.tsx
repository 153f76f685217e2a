export { MenuScreen as default } from '@/pages/menu/tab/main-menu';
