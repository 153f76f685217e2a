import { withStoreRequired } from '@/components/store/required';
import { pendingScreen } from '@/shell/pending-screen';

export default withStoreRequired(pendingScreen('FavoritesScreen'), {
  heading: 'emptyMenuHeading',
});
