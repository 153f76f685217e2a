export { SupportPage as default } from '@/pages/support';
