export { SupportV2FormPage as default } from '@/pages/support/form';
