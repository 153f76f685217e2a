import { withStoreRequired } from '@/components/store/required';
import { MyCodeScreen } from '@/pages/loyalty/my-code';

export default withStoreRequired(MyCodeScreen, { heading: 'emptyMyCodeHeading' });
