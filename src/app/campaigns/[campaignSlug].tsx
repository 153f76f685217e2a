export { CampaignsPage as default } from '@/pages/campaign';
