export { CommunicationPreferencesPage as default } from '@/pages/account/communication';
