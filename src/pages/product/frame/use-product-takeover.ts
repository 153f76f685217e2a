import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useRoute } from '@/utils/routing/use-route';

/** How a campaign dresses the product that the route names. */
export const useProductTakeover = () => useAppTakeoverPdp(useRoute().params.id);
