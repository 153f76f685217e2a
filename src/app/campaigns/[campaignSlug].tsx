import { onDemand } from '@/shell/on-demand';

export default onDemand(async () => (await import('@/pages/campaign')).CampaignsPage);
