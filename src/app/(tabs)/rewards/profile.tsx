export { ProfileTab as default } from '@/pages/loyalty/profile';
