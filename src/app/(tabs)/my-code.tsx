import { withStoreRequired } from '@/components/store/required';
import { onDemand } from '@/shell/on-demand';

export default withStoreRequired(
  onDemand(async () => (await import('@/pages/loyalty/my-code')).MyCodeScreen),
  { heading: 'emptyMyCodeHeading' },
);
