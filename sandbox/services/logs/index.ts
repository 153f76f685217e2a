import type { CreateService } from '../../core/service';

/**
 * The log service's intake. What it took stands in the sandbox's list of received calls, for tests
 * to read.
 */
export const createLogsService: CreateService = () => ({
  handle({ method, path, query, json }) {
    if (method !== 'POST') return { status: 405 };
    if (!query.get('dd-api-key')?.startsWith('pub')) {
      return { status: 403, body: { errors: [{ title: 'Forbidden' }] } };
    }
    if (path === '/api/v2/rum') return { status: 202 };
    if (path !== '/api/v2/logs') return { status: 404 };
    const isList = Array.isArray(json());
    return isList ? { status: 202, body: {} } : { status: 400, body: { errors: ['No list'] } };
  },
  reset() {},
});
