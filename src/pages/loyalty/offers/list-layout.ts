import { WEB_SMALL_MAX_WIDTH } from '@/utils/constants';

/** How the cards of a list of offers stand. */
export const OFFERS_CONTENT = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: WEB_SMALL_MAX_WIDTH,
  padding: 16,
  gap: 12,
} as const;
