export { SignOutPage as default } from '@/pages/auth/sign-out-page';
