export { DeliveryTermsModalPage as default } from '@/pages/delivery-terms';
