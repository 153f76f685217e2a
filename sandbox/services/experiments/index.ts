import type { CreateService } from '../../core/service';

type Variants = Record<string, { key: string; payload?: unknown }>;

/**
 * Gives a guest their variants. Nobody is in any, until a test says so with
 * `POST /__control/experiments {"cart-back-gesture": {"key": "treatment"}}`.
 */
export const createExperimentsService: CreateService = () => {
  let variants: Variants = {};
  return {
    handle({ path, headers, query }) {
      if (path !== '/v1/vardata') return { status: 404 };
      if (!headers.authorization?.startsWith('Api-Key client-')) return { status: 401 };
      if (!query.get('device_id') && !query.get('user_id')) return { status: 400 };
      return { body: variants };
    },
    control(request) {
      variants = { ...variants, ...request.json<Variants>() };
      return { status: 204 };
    },
    reset() {
      variants = {};
    },
  };
};
