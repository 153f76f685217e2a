export { AccountInfoPage as default } from '@/pages/account/info';
