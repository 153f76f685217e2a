import type { CreateService } from '../../core/service';

/** Takes measured spans; tests read them in the sandbox's list of received calls. */
export const createPerformanceService: CreateService = () => ({
  handle: ({ method, json }) => ({
    status: method === 'POST' && json<{ traces?: unknown[] }>()?.traces?.length ? 202 : 400,
  }),
  reset() {},
});
