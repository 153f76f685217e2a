import { pendingScreen } from '@/shell/pending-screen';

export default pendingScreen('DiagnosticsPage');
