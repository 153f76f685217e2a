import { getServiceAddress } from '@/platform/build-settings';

/**
 * Makes the phone known to the fraud check of payments. The service's own SDK watches the phone more
 * closely; it is a native one, which this build doesn't have.
 */
export const fraudCheck = {
  async start(siteId: string, deviceId: string): Promise<void> {
    const address = getServiceAddress('fraud');
    if (!address) throw new Error('The fraud check is not available');
    const response = await fetch(`${address}/devices`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ siteId, deviceId }),
    });
    if (!response.ok) throw new Error(`The fraud check has answered ${response.status}`);
  },
};
