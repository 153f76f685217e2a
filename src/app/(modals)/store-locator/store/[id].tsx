import { onDemand } from '@/shell/on-demand';

export default onDemand(
  async () => (await import('@/pages/store-locator/store-info')).StoreDetailsByIdPage,
);
