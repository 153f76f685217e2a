import type { CreateService } from '../../core/service';

const SITE = /^[\da-f]{12}$/;

/** Learns of a device before it pays: `POST /devices {siteId, deviceId}`. */
export const createFraudService: CreateService = () => ({
  handle({ method, path, json }) {
    if (method !== 'POST' || path !== '/devices') return { status: 404 };
    const { siteId = '', deviceId } = json<{ siteId?: string; deviceId?: string }>() ?? {};
    return { status: SITE.test(siteId) && deviceId ? 204 : 400 };
  },
  reset() {},
});
