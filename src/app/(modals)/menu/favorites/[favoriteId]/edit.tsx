export { FavoriteEditor as default } from '@/pages/menu/favorites/editor';
