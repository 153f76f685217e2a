export { BadgeDetail as default } from '@/pages/loyalty/badges/badge-detail';
