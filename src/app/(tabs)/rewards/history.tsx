export { HistoryTab as default } from '@/pages/loyalty/history/tab';
