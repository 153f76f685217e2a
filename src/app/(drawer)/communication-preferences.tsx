import { withAuthRequired } from '@/pages/auth/auth-required';
import { pendingScreen } from '@/shell/pending-screen';

export default withAuthRequired(pendingScreen('CommunicationPreferencesPage'));
