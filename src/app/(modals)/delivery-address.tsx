export { DeliveryStoreSelectorModalPage as default } from '@/pages/delivery-address';
