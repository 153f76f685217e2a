import { onDemand } from '@/shell/on-demand';

export default onDemand(
  async () => (await import('@/features/payment/routes/transfer-gift-card')).TransferGiftCard,
);
