import type { CreateService } from '../../core/service';

import { createCards } from './cards';

interface Inbox {
  /** Those that every guest has, unless a test says otherwise. */
  cards?: unknown[];
  hasInAppMessage: boolean;
}

interface Track {
  attributes?: unknown[];
  events?: unknown[];
  purchases?: unknown[];
}

const USUAL: Inbox = { hasInAppMessage: false };

/**
 * Takes what guests do and gives them their cards. Tests fill the inbox with
 * `POST /__control/marketing {"cards": […]}`.
 */
export const createMarketingService: CreateService = () => {
  let inbox = USUAL;
  return {
    handle({ method, path, json, baseUrl, headers }) {
      if (path === '/content-cards') {
        return { body: { cards: createCards(baseUrl, headers['accept-language']), ...inbox } };
      }
      if (method !== 'POST' || path !== '/users/track') return { status: 404 };
      const { attributes, events, purchases } = json<Track>() ?? {};
      const hasAny = Boolean(attributes?.length || events?.length || purchases?.length);
      return hasAny
        ? { status: 201, body: { message: 'success' } }
        : { status: 400, body: { message: 'Valid data must be provided' } };
    },
    control(request) {
      inbox = { ...inbox, ...request.json<Partial<Inbox>>() };
      return { status: 204 };
    },
    reset() {
      inbox = USUAL;
    },
  };
};
