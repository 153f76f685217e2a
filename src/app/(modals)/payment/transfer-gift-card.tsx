export { TransferGiftCard as default } from '@/features/payment/routes/transfer-gift-card';
