import type { CreateService } from '../../core/service';

type Variants = Record<string, { key: string; payload?: unknown }>;

/** What guests get without a test saying otherwise: the newer checkout, and nothing else. */
const USUAL: Variants = { 'enable-checkout-v2': { key: 'treatment' } };

/**
 * Gives a guest their variants. A test puts everybody into others with
 * `POST /__control/experiments {"cart-back-gesture": {"key": "treatment"}}`.
 */
export const createExperimentsService: CreateService = () => {
  let variants = USUAL;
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
      variants = USUAL;
    },
  };
};
