export { AddCard as default } from '@/features/payment/routes/add-card';
