export { TransferGiftCardModal as default } from '@/features/payment/routes/transfer-gift-card';
