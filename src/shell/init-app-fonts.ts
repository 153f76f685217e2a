import { loadFonts } from '@/platform/fonts';
import { logger } from '@/utils/logger';

/** The app also starts with the system's fonts. */
export async function initAppFonts(fonts: Parameters<typeof loadFonts>[0] = {}): Promise<void> {
  try {
    await loadFonts(typeof fonts === 'string' ? fonts : { ...fonts });
  } catch (error) {
    logger.warn({ message: 'Caught exception loading fonts at app initialization', error });
  }
}
