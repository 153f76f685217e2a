import { AccountPaymentPage } from '@/pages/account/payment';

export default AccountPaymentPage;
