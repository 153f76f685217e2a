import { withStoreRequired } from '@/components/store/required';
import { pendingScreen } from '@/shell/pending-screen';

export default withStoreRequired(pendingScreen('MenuObject'), {
  heading: 'emptyMenuHeading',
  isModal: true,
});
