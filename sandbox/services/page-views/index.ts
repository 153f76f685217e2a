import type { CreateService } from '../../core/service';

/** Takes page views; tests read them in the sandbox's list of received calls. */
export const createPageViewsService: CreateService = () => ({
  handle: ({ method, json }) => ({
    status: method === 'POST' && json<{ events?: unknown[] }>()?.events?.length ? 202 : 400,
  }),
  reset() {},
});
