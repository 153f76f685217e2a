export { AddGiftCard as default } from '@/features/payment/routes/add-gift-card';
