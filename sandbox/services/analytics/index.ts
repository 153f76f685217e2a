import type { CreateService } from '../../core/service';

interface Upload {
  api_key?: string;
  events?: { event_type?: string; user_id?: string; device_id?: string }[];
}

/**
 * The analytics service's event intake, as strict as the real one: it takes a batch whole or not at
 * all. What it took stands in the sandbox's list of received calls.
 */
export const createAnalyticsService: CreateService = () => ({
  handle({ method, path, json }) {
    if (method !== 'POST' || path !== '/2/httpapi') return { status: 404 };
    const { api_key, events } = json<Upload>() ?? {};
    const refuse = (error: string) => ({ status: 400, body: { code: 400, error } });
    if (!api_key) return refuse('Invalid API key');
    if (!events?.length) return refuse('Request missing required field: events');
    const isIncomplete = events.some(
      ({ event_type, user_id, device_id }) => !event_type || !(user_id || device_id),
    );
    if (isIncomplete) return refuse('Events need a type, and a user or a device');
    return { body: { code: 200, events_ingested: events.length } };
  },
  reset() {},
});
