import { HStack } from '@/ruv/components/box';
import { WEB_APP_CTA_MAX_WIDTH } from '@/utils/constants';

/** Around the one thing to do next, always in reach of a thumb. */
export const CtaFooter = HStack.withConfig({
  testID: 'product-cta-footer-banner',
  width: 'full',
  maxWidth: `${WEB_APP_CTA_MAX_WIDTH}px`,
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$2',
});
