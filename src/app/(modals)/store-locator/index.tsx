export { PickupStoreSelector as default } from '@/pages/store-locator/pickup-store-selector';
