export { LoyaltyHistoryModal as default } from '@/pages/loyalty/history/modal';
