import type { CreateService } from '../../core/service';

/** Takes crash reports; tests read them in the sandbox's list of received calls. */
export const createCrashReportsService: CreateService = () => ({
  handle: ({ method, json }) => ({
    status: method === 'POST' && json<{ reports?: unknown }>()?.reports ? 202 : 400,
  }),
  reset() {},
});
