export { StoreDetailsByIdPage as default } from '@/pages/store-locator/store-info';
