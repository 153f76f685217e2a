export { NotificationInboxScreen as default } from '@/pages/notification-inbox';
