export { FavoritesScreen as default } from '@/pages/menu/favorites';
