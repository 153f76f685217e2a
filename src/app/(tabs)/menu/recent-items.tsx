export { MenuRecentItemsScreen as default } from '@/pages/menu/recent-items';
