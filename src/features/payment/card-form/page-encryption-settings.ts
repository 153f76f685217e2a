import type { PageEncryptionSettings } from '@/platform/page-encryption/types';
import { getConfigValue } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { logger } from '@/utils/logger';

/** Nothing where the deployment has no such processor. */
export function getPageEncryptionSettings(): PageEncryptionSettings | undefined {
  const {
    baseUrl,
    pieFormat = '',
    subscriberId = '',
    mode = '',
  } = getConfigValue({ key: 'orbital', defaultValue: {} as Partial<PageEncryptionSettings> });
  if (!baseUrl) {
    logger.error('Safetech encryption config not available');
    return undefined;
  }
  return {
    baseUrl: getServiceAddress('pageEncryption') ?? baseUrl,
    pieFormat,
    subscriberId,
    mode,
  };
}
