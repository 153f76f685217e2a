export { Account as default } from '@/pages/account/drawer';
